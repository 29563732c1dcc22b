/*
 * Checks that the styles and colours of the teacher platform are complete, that unknown styles are
 * refused, and that a style picks a font to suit the language.
 */
using System;
using System.Linq;
using Client.TeacherPlatform.Utility;
using Tech.Localisation;
using Tests.Support;
using Xunit;

namespace Tests.Widgets;

public sealed class TeacherPlatformStyleTests : FlowTestBase
{
    [Fact]
    public void EveryTeacherPlatformStyleAndColourIsDefined()
    {
        var styles = Enum.GetValues<Style>().Except([Style.Custom]).ToArray();
        // The first argument is the larger set: there may be more style names than enum values,
        // but not fewer.
        Assert.Subset(TeacherPlatformStyles.GetStyleNames().ToHashSet(), styles.Select(static style => style.ToString()).ToHashSet());
        Assert.All(styles, static style => Assert.Same(TeacherPlatformStyles.GetStyle(style.ToString()), TeacherPlatformStyles.GetStyle(style)));

        // There is no value to compare, so a colour passes if its lookup doesn't throw.
        Assert.All(Enum.GetValues<FontColour>(), static colour => TeacherPlatformColours.GetColor(colour));
    }

    [Fact]
    public void MissingTeacherPlatformStyleThrows()
    {
        Assert.Throws<ArgumentException>(static () => TeacherPlatformStyles.GetStyle(Style.Custom));
        Assert.Throws<Exception>(static () => TeacherPlatformStyles.GetStyle("Nobody"));
        Assert.Contains("fieldInfo:null", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void TeacherPlatformStyleChoosesItsFontByLanguage()
    {
        var style = new TeacherPlatformStyle(FontColour.White, 10, FontType.RobotoMedium);
        // One style object goes through the languages in turn. English comes after Korean to show
        // that the style returns to its own font instead of keeping the last replacement.
        foreach (var (language, font) in new[]
        {
            (Language.Chinese, FontType.NotoSansCJKscMedium), (Language.Korean, FontType.NotoSansKRMedium), (Language.English, FontType.RobotoMedium),
        })
        {
            style.LocaliseFontType(language);
            Assert.Equal(font, style.Font);
        }

        // These fonts have no replacement in the given languages and come back unchanged.
        Assert.Equal(FontType.LiberationSans, FontLanguageMapping.LocaliseFont(FontType.LiberationSans, Language.Thai));
        Assert.Equal(FontType.RubikSemiBold, FontLanguageMapping.LocaliseFont(FontType.RubikSemiBold, Language.Russian));
    }
}
