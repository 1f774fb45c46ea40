"""Writes the app's fonts: Latin letters, the rupee sign and Devanagari in one file for phones,
and the same font in small parts for browsers, which fetch only the parts that a page shows.

Usage: /usr/bin/python3 fonts.py node_modules outDir browserDir
"""

import copy
import os
import shutil
import sys
import tempfile
import unicodedata

from fontTools import merge, subset
from fontTools.ttLib import TTFont
from fontTools.ttLib.scaleUpem import scale_upem
from fontTools.ttLib.tables import otTables

WEIGHTS = {"Regular": 400, "Medium": 500, "SemiBold": 600, "Bold": 700, "ExtraBold": 800}
FONTS = {
    f"Urbanist-{name}": (
        f"urbanist/{weight}{name}/Urbanist_{weight}{name}.ttf",
        f"poppins/{weight}{name}/Poppins_{weight}{name}.ttf",
    )
    for name, weight in WEIGHTS.items()
}
# Its licence reserves the name "Paytone One" for the unchanged font.
DISPLAY = "VornelleDisplay"
FONTS[f"{DISPLAY}-Regular"] = (
    "paytone-one/400Regular/PaytoneOne_400Regular.ttf",
    "baloo-2/800ExtraBold/Baloo2_800ExtraBold.ttf",
)

RUPEE = 0x20B9
JOINERS = {0x200C, 0x200D}
DEVANAGARI = set(range(0x900, 0x980)) | {0x25CC}
# The parts for browsers.
LATIN = set(range(0x20, 0x100)) | set(range(0x2010, 0x2040)) | {0x20AC, RUPEE, 0x2122, 0x2212}
LATIN_MORE = set(range(0x100, 0x370)) | set(range(0x1E00, 0x1F00))
PARTS = {"latin": LATIN, "latin-more": LATIN_MORE, "devanagari": DEVANAGARI | JOINERS}
# A browser without emoji of its own would draw boxes in their place.
EMOJI = "noto-color-emoji"
EMOJI_SOURCES = ", ".join(
    [*(f'local("{name}")' for name in ("Apple Color Emoji", "Segoe UI Emoji", "Noto Color Emoji"))]
    + [f'url("/fonts/{EMOJI}.woff2")']
)
# Every system has the heart, and Home shows it: nobody shall fetch the font for it alone.
HEART = 0x2764
# Where the page's own rules begin.
MARK = "/* Written by tools/artwork: change it there. */\n"
DEVANAGARI_SCRIPTS = ("deva", "dev2", "DFLT")
# Devanagari reaches higher and lower than Latin; at 88 % its signs stay inside the line.
DEVANAGARI_SCALE = 0.88
KEPT_FIELDS = {
    "head": ("created", "modified"),
    "hhea": ("ascent", "descent", "lineGap"),
    "OS/2": ("sTypoAscender", "sTypoDescender", "sTypoLineGap", "usWinAscent", "usWinDescent"),
}


def keep(font, codes, scripts=("*",)):
    options = subset.Options(
        layout_features=["*"], layout_scripts=list(scripts), hinting=False, name_IDs=["*"], notdef_outline=True
    )
    subsetter = subset.Subsetter(options)
    subsetter.populate(unicodes=codes)
    subsetter.subset(font)


def joined(latin, devanagari):
    """One font of two: the glyphs of both, the line height of the first."""
    own = set(latin.getBestCmap())
    units = latin["head"].unitsPerEm
    before = {table: copy.deepcopy(latin[table]) for table in ("head", "hhea", "OS/2")}
    keep(devanagari, (DEVANAGARI | JOINERS | {RUPEE}) - own, DEVANAGARI_SCRIPTS)
    keep(latin, own)
    scale_upem(devanagari, round(units * DEVANAGARI_SCALE))
    devanagari["head"].unitsPerEm = units
    with tempfile.TemporaryDirectory() as folder:
        parts = [os.path.join(folder, name) for name in ("latin.ttf", "devanagari.ttf")]
        latin.save(parts[0])
        devanagari.save(parts[1])
        font = merge.Merger().merge(parts)
    for table, fields in KEPT_FIELDS.items():
        for field in fields:
            setattr(font[table], field, getattr(before[table], field))
    font.recalcTimestamp = False
    return font


def add_tabular_digits(font):
    """Urbanist's 1 is half as wide as its 0, so a running countdown would jump. This adds digits of one width."""
    digits = [font.getBestCmap()[code] for code in range(0x30, 0x3A)]
    width = sorted(font["hmtx"][digit][0] for digit in digits)[-2]
    glyphs, twins = font["glyf"], {}
    for digit in digits:
        twin = f"{digit}.tnum"
        twins[digit] = twin
        advance, bearing = font["hmtx"][digit]
        shift = (width - advance) // 2
        glyph = copy.deepcopy(glyphs[digit])
        glyph.coordinates.translate((shift, 0))
        glyph.recalcBounds(glyphs)
        glyphs[twin] = glyph
        font["hmtx"][twin] = (width, bearing + shift)
    font.setGlyphOrder(list(glyphs.glyphOrder))
    add_substitution(font["GSUB"].table, "tnum", twins)


def add_substitution(table, tag, mapping):
    substitution = otTables.SingleSubst()
    substitution.mapping = mapping
    lookup = otTables.Lookup()
    lookup.LookupType, lookup.LookupFlag, lookup.SubTable, lookup.SubTableCount = 1, 0, [substitution], 1
    table.LookupList.Lookup.append(lookup)
    feature = otTables.Feature()
    feature.FeatureParams, feature.LookupListIndex = None, [len(table.LookupList.Lookup) - 1]
    record = otTables.FeatureRecord()
    record.FeatureTag, record.Feature = tag, feature

    # Features stand in the order of their names, and scripts name them by their place.
    before = table.FeatureList.FeatureRecord
    after = sorted([*before, record], key=lambda item: item.FeatureTag)
    place = {id(item): index for index, item in enumerate(after)}
    for script in table.ScriptList.ScriptRecord:
        languages = [item.LangSys for item in script.Script.LangSysRecord]
        for language in filter(None, [script.Script.DefaultLangSys, *languages]):
            used = [before[index] for index in language.FeatureIndex]
            language.FeatureIndex = sorted(place[id(item)] for item in [*used, record])
    table.FeatureList.FeatureRecord = after


def rename(font, family, name):
    """Phones know a font by its PostScript name, number 6: it is the file's name too."""
    for record in font["name"].names:
        if record.nameID in (1, 16):
            record.string = family
        elif record.nameID in (3, 4, 6):
            record.string = name


def save_part(file, codes, out):
    font = TTFont(file, recalcTimestamp=False)
    keep(font, codes)
    font.flavor = "woff2"
    font.save(out)


def find_emoji(texts):
    """Those of the app's own texts."""
    with open(texts) as file:
        return {ord(sign) for sign in file.read() if unicodedata.category(sign) == "So"} - {HEART}


def save_emoji(package, codes, out):
    font = TTFont(f"{package}/files/{EMOJI}-emoji-400-normal.woff2", recalcTimestamp=False)
    # The same pictures again, for browsers whose systems have emoji.
    del font["SVG "]
    keep(font, codes)
    font.flavor = "woff2"
    font.save(out)


def ranges(codes):
    """As style sheets write them: U+20-FF."""
    codes = sorted(codes)
    starts = [code for code in codes if code - 1 not in codes]
    ends = [code for code in codes if code + 1 not in codes]
    return ", ".join(f"U+{a:X}" if a == b else f"U+{a:X}-{b:X}" for a, b in zip(starts, ends))


def write_rules(page, emoji):
    """In the page itself: a style sheet of its own would hold up the app's first script."""
    rules = [
        f'      @font-face {{ font-family: "{name}"; src: url("/fonts/{name}.{part}.woff2"); '
        f"unicode-range: {ranges(codes)} }}\n"
        for name in FONTS
        for part, codes in PARTS.items()
    ] + [
        f'      @font-face {{ font-family: "{name}"; src: {EMOJI_SOURCES}; unicode-range: {ranges(emoji)} }}\n'
        for name in FONTS
    ]
    with open(page) as file:
        before, mark, rest = file.read().partition(MARK)
    with open(page, "w") as file:
        file.writelines([before, mark, *rules, rest[rest.index("    </style>") :]])


def copy_licences(packages, out):
    """Each font travels with its licence."""
    for package in sorted({source.split("/")[0] for sources in FONTS.values() for source in sources}):
        shutil.copyfile(f"{packages}/@expo-google-fonts/{package}/LICENSE_FONT", f"{out}/{package}.licence.txt")


def main(packages, out, browser_out):
    os.makedirs(out, exist_ok=True)
    os.makedirs(browser_out, exist_ok=True)
    emoji = find_emoji(f"{out}/../../texts/englishTexts.ts")
    emoji_package = f"{packages}/@fontsource/{EMOJI}"
    save_emoji(emoji_package, emoji, f"{browser_out}/{EMOJI}.woff2")
    shutil.copyfile(f"{emoji_package}/LICENSE", f"{out}/{EMOJI}.licence.txt")
    write_rules(f"{browser_out}/../index.html", emoji)
    copy_licences(packages, out)
    for name, sources in FONTS.items():
        font = joined(*(TTFont(f"{packages}/@expo-google-fonts/{source}") for source in sources))
        if name.startswith(DISPLAY):
            rename(font, DISPLAY, name)
        else:
            add_tabular_digits(font)
        file = f"{out}/{name}.ttf"
        font.save(file)
        for part, codes in PARTS.items():
            save_part(file, codes, f"{browser_out}/{name}.{part}.woff2")


main(*sys.argv[1:])
