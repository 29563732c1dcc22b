using System;
using System.Collections.Generic;
using System.Linq;
using Client;
using Client.Localisation;
using Client.TeacherPlatform;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Flow;
using Tech.Localisation;
using Tests.Support;
using Xunit;

namespace Tests.Widgets;

public sealed class TeacherDashboardTextTests : WidgetTest
{
    private readonly TeacherDashboardText _text;

    public TeacherDashboardTextTests()
    {
        ProjectFonts.Load();
        ContentPack.Put<TextAsset>("BuildInfo/Internals/assetmappingsen-UK", ObjectSerialize.Serialize(Enum.GetValues<Language>()
            .ToDictionary(static language => (object)LocalisationManager.GetAssetKey(language), static language => new[] { $"Localisation/{language}.csv" }))!);
        AssetMappings.Initialize();
        LocalisationManager.Load("Greeting,<b>Hello</b> you");
        LocalisationManager.SetLanguage(Language.English, setByUser: false);
        _text = CreateWidget("""
            { "name": "Text", "components": [
                { "type": "TeacherDashboardText", "localisationKey": "Greeting", "styleType": "Heading1", "bold": true } ] }
            """).Get<TeacherDashboardText>()!;
        Frames(2);
    }

    private string FontName => _text.Font?.Name ?? "";

    [Fact]
    public void TeacherDashboardTextTakesColourSizeAndFontFromItsStyle()
    {
        Assert.Equal("Heading1", _text.StyleIdentifier);
        Assert.Equal("<b>Hello</b> you", _text.Text);
        Assert.Equal(26, _text.FontSize);
        Assert.Equal(TeacherPlatformColours.Text.RDOffBlack, _text.Tint.Color);
        Assert.Equal("RobotoMedium SDF", FontName);
        _text.SetCustomTeacherPlatformStyle(new TeacherPlatformStyle(FontColour.White, 50, FontType.RubikBold));
        Frames(2);
        Assert.Equal("RubikBold SDF", FontName);
        Assert.Equal(50, _text.FontSize);
    }

    [Fact]
    public void TeacherDashboardTextFollowsTheLanguageUnlessCodeHasSetIt()
    {
        ChangeLanguage(Language.Thai, "Greeting,สวัสดี");
        Assert.Equal("สวัสดี", _text.Text);
        Assert.Equal("NotoSansThaiRegular SDF", FontName);
        Assert.False(_text.Bold);
        _text.SetTextAndRelocaliseFont("Ann");
        ChangeLanguage(Language.English, "Greeting,Hello");
        Assert.Equal("Ann", _text.Text);
        Assert.Equal("RobotoMedium SDF", FontName);
        Assert.True(_text.Bold);
        _text.SetLocalisationText(true);
        Assert.Equal("Hello", _text.Text);

        // A text that is hidden during the change is updated when it is shown again.
        _text.SceneObject.Active = false;
        ChangeLanguage(Language.Korean, "Greeting,안녕");
        Assert.Equal("Hello", _text.Text);
        _text.SceneObject.Active = true;
        Frames(2);
        Assert.Equal("안녕", _text.Text);
        Assert.Equal("NotoSansKRMedium SDF", FontName);
    }

    [Fact]
    public void TeacherDashboardTextCombinesBulletsAndCapitals()
    {
        _text.UseAllCaps = true;
        LocalisationManager.Load("Greeting,<bu>apples</bu>pears");
        _text.SetLocalisationText(true);
        Assert.Equal("\uFFFCAPPLES\nPEARS", string.Concat(_text.Characters.Select(static character => character.Character)));
    }

    [Fact]
    public void TextClickHandlerReportsTheClickedLink()
    {
        var handler = _text.SceneObject.Add<TextClickHandler>();
        _text.UiRect.Size = new(600, 100);
        var clicked = new List<int>();
        handler.OnLinkClicked += clicked.Add;
        handler.InitializeLinks("|", ["one", "two", "three"]);
        Frames(2);
        Assert.Equal("one | two | three", string.Concat(_text.Characters.Select(static character => character.Character)));
        foreach (var character in new[] { 7, 4, 13 })
        {
            var area = _text.Characters[character];
            InputFeed.Tap(ScreenPositionOf(_text.SceneObject, (area.BottomLeft.X + area.BottomRight.X) / 2, (area.Ascender + area.Descender) / 2));
            Frames(3);
        }

        Assert.Equal([1, 2], clicked);
        _text.Text = "see <link =\"a\">this</link>";
        _text.HighlightLinks("#FF0000");
        Assert.Equal("see <color=#FF0000><link=\"a\">this</link></color>", _text.Text);
    }

    private void ChangeLanguage(Language language, string table)
    {
        ContentPack.Put<TextAsset>("Localisation/" + language, table);
        new Coroutine(() => LocalisationManager.SetLanguageAndLoad(language, setByUser: false));
        Frames(8);
    }
}
