/*
 * Loads a master of the selector and a button, then shows a clone of the master at once and
 * another at each click of the button. The choice made in a clone sets the learner's language or
 * the teaching culture.
 */
using System.Collections;
using Client;
using Client.Localisation;
using Tech.Engine;
using Tech.Flow;
using CultureDisplayButton = Client.Screens.Common.CultureDisplayButton;
using Selector = Client.Screens.Common.CultureSelector;

namespace Gallery;

/// <summary>The language selector, which the button in the middle opens again after it was closed.</summary>
public sealed class CultureSelector : LocalisedScene
{
    protected override IEnumerator Show()
    {
        var master = new Selector(GlobalScope.Instance!, LocalisationManager.ActiveLanguages);
        var button = new CultureDisplayButton(GlobalScope.Instance!, isWhite: false);
        // Both loads must be complete before the button is instantiated or the master cloned.
        yield return new Barrier(new Coroutine(master.Load), new Coroutine(button.Load));
        button.Instantiate();
        button.SetCanvasAsParent();
        button.Click += Open;
        Open();

        void Open()
        {
            var selector = master.Clone();
            // Handlers are attached to the clone, so each newly opened selector needs its own.
            selector.CultureSelected += language =>
            {
                button.SetCulture(language);
                _ = new Coroutine(() => LocalisationManager.SetLanguageAndLoad(language, setByUser: false));
            };
            selector.TeacherCultureSelected += static culture =>
                LocalisationManager.SetTeachingCulture(culture, refresh: true, setByUser: false, setDevicePrefs: false);
        }
    }
}
