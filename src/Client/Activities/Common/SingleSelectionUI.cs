using System;
using System.Collections;
using System.Collections.Generic;
using Client.Screens.Common;
using EngineWidgets;
using GameEngine;
using Tech.Engine;
using Tech.General;

namespace Client.Activities.Common;

/// <summary>A page on which one of several options is chosen before an activity begins. It closes when the choice is confirmed.</summary>
public abstract class SingleSelectionUI<TOption>(Scope scope) : Physical(scope)
{
    public event Action<TOption>? Selected;

    public override bool CanvasObject => true;

    /// <summary>A routine that shows the page in place of the common interface, and ends when the page closes.</summary>
    public IEnumerator Ask()
    {
        CommonUI.SetVisible(CommonUI.DisplayMode.HIDDEN, updateStats: false);
        ActivityManager.Instance!.Current!.CommonUIBlockers.Add(this);
        Instantiate();
        yield return this;
        CommonUI.SetVisible(CommonUI.DisplayMode.InGame);
    }

    /// <summary>Shows the options as toggles, and raises <see cref="Selected"/> when the choice is confirmed.</summary>
    /// <param name="first">The option that is selected at the beginning. If it is not in the list, the first one is.</param>
    /// <param name="newItem">Creates the toggle of an option, with a label in the given colour.</param>
    protected void Offer(List<TOption> options, TOption first, UiToggleGroup group, TeacherDashboardButton confirm, Func<TOption, Color, UiToggle> newItem)
    {
        var colours = DigitalActivitiesUtil.MakeColourPallete();
        var toggles = options.ConvertAll(option => newItem(option, Rand.RandomItem(colours)));
        foreach (var toggle in toggles)
        {
            toggle.Transform.SetParent(group.Transform, keepWorld: false);
            toggle.IsOn = false;
            toggle.Group = group;
        }

        toggles[Math.Max(0, options.IndexOf(first))].IsOn = true;
        confirm.OnClick += () =>
        {
            Selected?.Invoke(options[toggles.FindIndex(static toggle => toggle.IsOn)]);
            Delete();
        };
    }
}
