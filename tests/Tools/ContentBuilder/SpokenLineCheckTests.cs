/*
 * Writes one spoken line for the tutor into a temporary content folder, runs the check on it, and
 * compares the problems with the expected reasons. A case without reasons must pass.
 */
using System.Linq;
using Tests.Support;
using WrenfoldTools.Translations;
using Xunit;

namespace Tests.ContentBuilder;

/// <summary>Tests of the check that the tutor's Chinese and Japanese lines are spelt for their voices.</summary>
public sealed class SpokenLineCheckTests : FlowTestBase
{
    private readonly ContentFolder _content;

    public SpokenLineCheckTests() => _content = Own(new ContentFolder());

    /// <summary>
    /// Pinyin writes ü as v, so "lv4" passes and "lü4" does not. Punctuation may follow a syllable,
    /// and the message quotes it too. Japanese needs kana, spaces between words, and a final は
    /// written as it sounds.
    /// </summary>
    [Theory]
    [InlineData("zh", "ni3 hao3! wo3 men5 zou3 ba5, shuang1 lü4.", "\"lü4.\" is not a syllable in pinyin with its tone, such as \"hao3\", between spaces")]
    [InlineData("zh", "ni3 hao3! wo3 men5 qu4 zhuang1 lv4 se4.")]
    [InlineData("zh", "我们走吧！", "\"我们走吧！\" is not a syllable in pinyin with its tone, such as \"hao3\", between spaces")]
    [InlineData("zh", "ni3hao3", "\"ni3hao3\" is not a syllable in pinyin with its tone, such as \"hao3\", between spaces")]
    [InlineData("ja", "こんにちわ！えを みてね。")]
    [InlineData("ja", "絵を みてね。", "write \"絵\" in kana")]
    [InlineData("ja", "えをみてね。", "separate the words in \"えをみてね\" with spaces")]
    [InlineData("ja", "いたずらモンスターがきたよ！", "separate the words in \"いたずらモンスターがきたよ\" with spaces")]
    [InlineData("ja", "つぎは どこかな？", "write the end of \"つぎは\" as it sounds: わ or え")]
    public void SpokenLineCheckReportsLinesThatAVoiceCannotRead(string language, string text, params string[] reasons)
    {
        var file = $"sounds/lines/tutor.{language}.tsv";
        _content.Write(file, $"# A comment\nSong_1\t{text}\n");
        Assert.Equal(
            reasons.Select(reason => $"content/{file}(2): Song_1: {reason}"),
            _content.Build(new SpokenLineCheck()).Problems.Select(static problem => problem.ToString()));
    }
}
