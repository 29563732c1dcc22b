/*
 * Runs the Language extension methods over a table of languages, plus the numbers 10 and -1, which
 * the enum lacks. Those two get the codes and names of British English, but unlike it they report
 * no content data. Short names are not simply short codes in capitals: zh goes with CN, and en
 * with EN or EN-US.
 */
using System;
using System.Globalization;
using Tech.Localisation;
using Tests.Support;
using Xunit;

namespace Tests.Languages;

public sealed class LanguageExtensionsSharedTests : FlowTestBase
{
    [Theory]
    [InlineData(Language.Chinese, "zh-CN", "zh", "CN", true)]
    [InlineData(Language.English, "en-GB", "en", "EN", true)]
    [InlineData(Language.Japanese, "ja-JP", "ja", "JP", false)]
    [InlineData(Language.Vietnamese, "vi", "vi", "VI", true)]
    [InlineData(Language.Russian, "ru", "ru", "RU", true)]
    [InlineData(Language.Spanish, "es-MX", "es", "ES", true)]
    [InlineData(Language.Ukrainian, "uk-UA", "uk", "UK", true)]
    [InlineData(Language.Korean, "ko", "ko", "KO", true)]
    [InlineData(Language.EnglishUs, "en-US", "en", "EN-US", true)]
    [InlineData(Language.Thai, "th-TH", "th", "TH", false)]
    [InlineData((Language)10, "en-GB", "en", "EN", false)]
    [InlineData((Language)(-1), "en-GB", "en", "EN", false)]
    public void LanguageExtensionsSharedDescribeEachLanguage(Language language, string code, string shortCode, string shortName, bool hasContent)
    {
        Assert.Equal(code, language.GetLanguageCode());
        Assert.Equal(shortCode, language.GetMiniLanguageCode());
        Assert.Equal(shortName, language.GetShortName());
        Assert.Equal(hasContent, language.HasContentSystemData());
        // Only defined values can make the way back: 10 shares en-GB with English, and a culture
        // yields one language.
        if (Enum.IsDefined(language))
            Assert.Equal(language, new CultureInfo(code).ToLanguage());
    }
}
