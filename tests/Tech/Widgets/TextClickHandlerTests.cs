/*
 * Checks that TextClickHandler joins its links with a separator and reports the index of the link
 * that was tapped. The test taps the middle of chosen characters and collects the reported
 * indexes.
 */
using System.Collections.Generic;
using System.Linq;
using Client.Localisation;
using Client.TeacherPlatform;
using GameEngine;
using Tech.Localisation;
using Tests.Support;
using Xunit;

namespace Tests.Widgets;

public sealed class TextClickHandlerTests : WidgetTest
{
    [Fact]
    public void TextClickHandlerReportsTheClickedLink()
    {
        ProjectFonts.Load();
        LocalisationManager.SetLanguage(Language.English, setByUser: false);
        var handler = CreateWidget("""
            { "name": "Text", "components": [
                { "type": "UiRect", "sizeDelta": [600, 100] },
                { "type": "TeacherDashboardText", "styleType": "Heading1" },
                { "type": "TextClickHandler" } ] }
            """).Get<TextClickHandler>()!;
        var clicked = new List<int>();
        handler.OnLinkClicked += clicked.Add;
        handler.InitializeLinks("|", ["one", "two", "three"]);
        Frames(2);
        var characters = handler.Text.Characters;
        // The separator is set between spaces, which puts "w" at 7, the first "|" at 4 and "h" at
        // 13.
        Assert.Equal("one | two | three", string.Concat(characters.Select(static character => character.Character)));
        // The "w" of "two", the first separator, which is no link, and the "h" of "three".
        foreach (var character in new[] { 7, 4, 13 })
        {
            var area = characters[character];
            // Taps halfway between the character's bottom corners, and halfway between its
            // ascender and descender.
            InputFeed.Tap(ScreenPositionOf(handler.SceneObject, (area.BottomLeft.X + area.BottomRight.X) / 2, (area.Ascender + area.Descender) / 2));
            Frames(3);
        }

        // Indexes count from zero, so "two" is 1 and "three" is 2. The tap on the separator adds
        // nothing.
        Assert.Equal([1, 2], clicked);
    }
}
