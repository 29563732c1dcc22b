/*
 * Checks that each interface language can be drawn with its font, by setting a name and a
 * paragraph on a card for every entry of the table. TextPage creates the canvas and then calls
 * Fill, whose last line tests the marks of Thai and some symbols.
 */
using GameEngine;

namespace Gallery;

/// <summary>A paragraph in each language of the interface.</summary>
public sealed class TextLanguages : TextPage
{
    /// <summary>
    /// The font is the name of a folder and asset that TextPage loads, so it must match exactly.
    /// Thai is written without spaces between words; the zero-width spaces in its text show where a
    /// line may break.
    /// </summary>
    private static readonly (string Name, string Font, string Text)[] Languages =
    [
        ("English (UK)", "Fredoka", "Hello! Today we colour a big red apple and count how many birds are sitting in the tree."),
        ("English (US)", "RobotoMedium", "Hi there! Choose your favorite color, then tap the word that you hear. Let's play!"),
        ("简体中文", "NotoSansCJKscRegular", "你好！今天我们一起学习英语单词，听一听，说一说，再把“苹果”放进篮子里。准备好了吗？"),
        ("日本語", "NotoSansJPRegular", "こんにちは！今日は英語の単語をおぼえましょう。よく聞いて、「りんご」のカードをタップしてね。"),
        ("한국어", "NotoSansKRRegular", "안녕하세요! 오늘은 영어 단어를 배워요. 잘 듣고 빨간 사과를 바구니에 넣어 보세요."),
        ("Русский", "RubikRegular", "Привет! Сегодня мы учим новые слова: послушай, повтори и найди красное яблоко."),
        ("Español", "RubikRegular", "¡Hola! ¿Qué animal es este? Escucha, repite y toca la imagen del pingüino pequeño."),
        ("Українська", "Fredoka", "Привіт! Сьогодні ми вчимо нові слова: послухай, повтори й знайди їжачка з яблуком."),
        ("Tiếng Việt", "Fredoka", "Xin chào! Hôm nay chúng ta học từ mới: hãy lắng nghe, nhắc lại và chọn quả táo đỏ."),
        ("ไทย", "NotoSansThaiRegular",
            "สวัสดี!\u200Bวันนี้\u200Bเรา\u200Bมา\u200Bเรียน\u200Bคำศัพท์\u200Bใหม่\u200Bกัน\u200B "
            + "ฟัง\u200Bให้ดี\u200Bแล้ว\u200Bแตะ\u200Bรูป\u200Bแอปเปิล\u200Bสีแดง\u200Bที่\u200Bอยู่\u200Bบน\u200Bต้นไม้"),
    ];

    protected override void Fill()
    {
        for (var i = 0; i < Languages.Length; i++)
        {
            var (name, font, text) = Languages[i];
            // Two columns, filled row by row. The tenth entry is at (584, 584) and its card ends
            // at 712, just above the line at 730, so an eleventh would run into that line.
            var x = 28 + i % 2 * 556;
            var y = 24 + i / 2 * 140;
            // The card must come first, as later parts are drawn over it.
            AddCard(new Rect(x, y, 540, 128));
            Text(new Rect(x + 20, y + 12, 500, 30), name, font, 18).Color = Color.FromHex("#1E88E5");
            Text(new Rect(x + 20, y + 40, 500, 84), text, font, 20);
        }

        // Each Thai syllable is written twice: with plain marks, and with private-use ones, which the engine converts. Both must look the same.
        Text(new Rect(28, 730, 1096, 44),
            "\u0E1B\u0E48\u0E33 = \u0E1B\uF711\uF713\u0E32    \u0E1B\u0E34\u0E48 = \u0E1B\uF701\uF713    ✔ ✘ ✓  ♥ ★ → ½ €", "NotoSansThaiRegular", 26);
    }
}
