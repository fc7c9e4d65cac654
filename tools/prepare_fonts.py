#!/usr/bin/env python3
"""Makes src/App/Resources/Fonts from the open fonts' own files.

    apt-get install libharfbuzz-bin        # hb-subset
    npm install --prefix DIR @expo-google-fonts/{open-sans,lora,jetbrains-mono,inconsolata,source-sans-pro}
    npm install --prefix DIR @expo-google-fonts/noto-sans-{kr,jp,sc,math,symbols-2}
    tools/prepare_fonts.py DIR/node_modules/@expo-google-fonts

A file is named after the font's name in the program. The western fonts are copied whole; the far-eastern ones
keep the characters in common use and nothing else.
"""
import hashlib
import json
import pathlib
import shutil
import subprocess
import sys
from xml.etree import ElementTree

SOURCE = pathlib.Path(sys.argv[1] if len(sys.argv) > 1 else sys.exit(__doc__))
FONTS = pathlib.Path(__file__).parent.parent / "src/App/Resources/Fonts"

WHOLE = {
    "open-sans": ["400Regular", "600SemiBold", "700Bold"],
    "lora": ["400Regular", "600SemiBold", "700Bold"],
    "jetbrains-mono": ["400Regular", "400Regular_Italic"],
    "inconsolata": ["400Regular"],
    "source-sans-pro": ["400Regular"],
}
SYMBOLS = "⌊⌋⌈⌉⟨⟩∀∃∅∈∉∘∧∨∩∪⊂⊆⇒⇔←→↑↓↔√∑≡"
MARKS = "✓✗★☆●○■□▲▼◀▶"


def in_charset(codec):
    """The characters that the national standard writes with two bytes."""
    def holds(character):
        try:
            return len(character.encode(codec)) == 2
        except UnicodeEncodeError:
            return False
    return {c for c in map(chr, range(0x80, 0xFFFE)) if holds(c)}


def loader_texts(language):
    """What is read while a font is loaded, in the dialog and on the cards behind it, without the characters of western fonts."""
    strings = ElementTree.parse(FONTS.parent / "Strings" / language / "common.xml").iter("string")
    texts = "".join(s.text for s in strings if s.get("name").startswith(("font_loader_", "dialog_cancel", "message_close", "hs_")))
    return {c for c in texts if c > "\u2e7f"}


def copy(package):
    for face in WHOLE[package]:
        file = next(SOURCE.joinpath(package).rglob(f"*_{face}.ttf"))
        family = file.name.split("_")[0]
        weight = "Italic" if face.endswith("Italic") else face.lstrip("0123456789")
        shutil.copyfile(file, FONTS / f"{family}-{weight} SDF.ttf")
    keep_licence(package, family)


def trim(package, characters, name, folder=FONTS):
    file = next(SOURCE.joinpath(package, "400Regular").glob("*.ttf"))
    text = FONTS / "characters.txt"
    text.write_text("".join(sorted(characters)), encoding="utf-8")
    subprocess.run(
        ["hb-subset", f"--font-file={file}", f"--text-file={text}", f"--output-file={folder / name}.ttf",
         "--no-hinting", "--layout-features=", "--drop-tables+=GPOS,BASE,VORG,vhea,vmtx"], check=True)
    text.unlink()
    keep_licence(package, file.name.split("_")[0])


def keep_licence(package, family):
    licence = SOURCE / package / "LICENSE_FONT"
    if licence.exists():
        shutil.copyfile(licence, FONTS / "Licences" / f"{family}.txt")


# Korean is written in Hangul alone: every syllable, but none of the Chinese characters that the standard lists too.
latin = {chr(c) for c in (*range(0x20, 0x7F), *range(0xA0, 0x100))}
hangul = {chr(c) for c in range(0xAC00, 0xD7A4)}
korean = {c for c in in_charset("euc_kr") if not "\u4e00" <= c <= "\u9fff" and not "\uf900" <= c <= "\ufaff"}

for folder in ("OnDemand", "Licences"):
    (FONTS / folder).mkdir(parents=True, exist_ok=True)
for package in WHOLE:
    copy(package)
trim("noto-sans-kr", latin | korean | hangul, "NotoSansKR-Regular SDF", FONTS / "OnDemand")
trim("noto-sans-jp", latin | in_charset("euc_jp"), "NotoSansJP-Regular SDF", FONTS / "OnDemand")
trim("noto-sans-sc", latin | in_charset("gb2312"), "NotoSansSC-Regular SDF", FONTS / "OnDemand")
# The list of languages, the dialog that loads a font and the home screen are readable before any of the three is there.
trim("noto-sans-jp", {*"日本語"} | loader_texts("ja"), "LanguageNamesJapanese-Regular SDF")
trim("noto-sans-sc", {*"简体中文"} | loader_texts("zh_CN"), "LanguageNamesChinese-Regular SDF")
trim("noto-sans-kr", {*"한국어"} | loader_texts("ko"), "LanguageNamesKorean-Regular SDF")
trim("noto-sans-math", SYMBOLS, "Symbols-Regular SDF")
trim("noto-sans-symbols-2", MARKS, "Marks-Regular SDF")

# What a download of the large ones has to be, down to the last byte.
(FONTS / "OnDemand/catalogue.json").write_text(json.dumps({
    file.stem: {"size": file.stat().st_size, "sha256": hashlib.sha256(file.read_bytes()).hexdigest()}
    for file in sorted(FONTS.joinpath("OnDemand").glob("*.ttf"))}, indent=2) + "\n")
