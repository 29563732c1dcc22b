/*
 * Checks the popup in which a language and a teaching culture are chosen, by pressing its buttons
 * and listening to its two events. Load sets the language to English, builds a selector and waits
 * until its loading coroutine is done. The tests then work on clones of that master, so one load
 * serves several popups.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Client;
using Client.Localisation;
using Client.Screens.Common;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.Localisation;
using Xunit;

namespace Tests.Setup;

public sealed class CultureSelectorTests : SetupTestBase
{
    [Theory]
    [InlineData("", "")]
    [InlineData("English (US)", "EnglishUs")]
    [InlineData("한국어", "Korean")]
    [InlineData("한국어,English (US)", "EnglishUs Korean")]
    public void CultureSelectorReportsNewChoicesOnlyWhenConfirmed(string choices, string reports)
    {
        var master = Load();
        foreach (var button in new[] { "CancelButton", "ConfirmButton" })
        {
            // Either button deletes the selector, so each pass needs its own clone and list.
            var reported = new List<string>();
            var selector = master.Clone();
            // Both events write to one list, so their order counts too: Korean clicked before
            // English (US) still gives "EnglishUs Korean", the culture first.
            selector.CultureSelected += language => reported.Add(language.ToString());
            selector.TeacherCultureSelected += culture => reported.Add(culture.ToString());
            foreach (var choice in choices.Split(',', StringSplitOptions.RemoveEmptyEntries))
            {
                // The click handlers sit on the parent of the label. Single fails if a label is
                // missing or appears twice.
                var label = selector.SceneObject.GetBelow<TeacherDashboardText>().Single(text => text.Text == choice);
                label.Transform.Parent!.SceneObject.Get<UiButton>()!.RunHandlers();
            }

            selector.SceneObject.GetBelow<EngineWidgets.TeacherDashboardButton>().Single(part => part.Name == button).Press();
            Assert.True(selector.IsDeleted);
            Assert.Equal(button == "ConfirmButton" ? reports : "", string.Join(' ', reported));
        }
    }

    [Fact]
    public void CultureSelectorOutlinesThePresentLanguageAndTeachingCulture()
    {
        var master = Load();
        // This differs from the culture set by the base class, so the outline has to follow the
        // present setting.
        LocalisationManager.SetTeachingCulture(TeachingCulture.EnglishUs, refresh: false, setByUser: false, setDevicePrefs: false);
        var choices = master.Clone().SceneObject.GetBelow<UiButton>().Where(static button => button.Name.StartsWith("Grid"));
        var outlined = choices.Where(static choice => choice.Get<UiImage>()!.Color == Color.White);
        Assert.Equal(["English (UK)", "English (US)"], outlined.Select(static choice => choice.GetBelow<TeacherDashboardText>()[0].Text));
    }

    [Fact]
    public void ClosedCultureSelectorLeavesNothingInItsScope()
    {
        var master = Load();
        // Counted after the load, so that just what the clone adds can make a difference.
        var before = GlobalScope.Instance!.GetDependantsRecursive().Count;
        master.Clone().Close();
        Assert.Equal(before, GlobalScope.Instance.GetDependantsRecursive().Count);
    }

    private CultureSelector Load()
    {
        LocalisationManager.SetLanguage(Language.English, setByUser: false);
        var selector = new CultureSelector(GlobalScope.Instance!, [Language.Korean, Language.English]);
        _ = new Coroutine(selector.Load);
        UntilInRealTime(() => selector.IsLoaded);
        return selector;
    }
}
