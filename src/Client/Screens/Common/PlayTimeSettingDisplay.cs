using System;
using Client.Layouts.Screens.ParentDashboard.Internals.TimeSetter;
using Client.Localisation;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Screens.Common;

/// <summary>A selector for the play time, with buttons for the previous and the next choice. It starts at the stored play time.</summary>
public sealed class PlayTimeSettingDisplay : Physical
{
    /// <summary>The minutes of each <see cref="PlayTime"/>. "Unlimited" is simply more than six days.</summary>
    private static readonly int[] Minutes = [5, 15, 30, 45, 9001];

    private readonly TimeSetterLayout _layout;
    private PlayTime _shown;

    public PlayTimeSettingDisplay(SceneObject sceneObject, Scope scope) : base(sceneObject, scope, preserveSceneObject: true)
    {
        _layout = new TimeSetterLayout(sceneObject);
        _layout.PreviousButton.Clicked += Previous;
        _layout.NextButton.Clicked += Next;
        Deleted += _ =>
        {
            _layout.PreviousButton.Clicked -= Previous;
            _layout.NextButton.Clicked -= Next;
        };
        Show((PlayTime)Math.Max(Array.IndexOf(Minutes, FreePlaySettings.FreePlayDuration), 0));
    }

    /// <summary>The play times to choose from, in minutes.</summary>
    public enum PlayTime
    {
        Five,
        Fifteen,
        Thirty,
        FortyFive,
        Unlimited,
    }

    public override object? PrefabKey => null;

    /// <summary>The displayed play time in minutes.</summary>
    public int CurrentSetPlayTime => Minutes[(int)_shown];

    private string Label => _shown switch
    {
        PlayTime.Five => Strings.HomePlaySettings.FiveMins,
        PlayTime.Fifteen => Strings.HomePlaySettings.FithteenMins,
        PlayTime.Thirty => Strings.HomePlaySettings.ThirtyMins,
        PlayTime.FortyFive => Strings.HomePlaySettings.FortyFiveMins,
        _ => Strings.HomePlaySettings.Unlimited,
    };

    /// <summary>Asks for confirmation, and then stores the displayed play time.</summary>
    /// <returns>The answer, which arrives after a confirmed play time has been stored.</returns>
    public Future<GenericPopup.ResponseState> SaveCurrentSetPlayTime()
    {
        var minutes = CurrentSetPlayTime;
        var question = string.Format(Strings.Dashboard.ParentDashboardConfirmation.SavedPlayTimeBody, Label);
        var response = GenericPopup.ConfirmAsFuture("", question);
        response.Arrived += _ =>
        {
            if (response.Value == GenericPopup.ResponseState.Confirmed)
                FreePlaySettings.FreePlayDuration = minutes;
        };
        return response;
    }

    /// <summary>Not used at present.</summary>
    public void UpdateTimeOutTextTranslations() => Show(_shown);

    private void Previous() => Show(_shown - 1);

    private void Next() => Show(_shown + 1);

    private void Show(PlayTime time)
    {
        _shown = time;
        _layout.DurationText.Text = Label;
        _layout.PreviousButton.Interactable = time != PlayTime.Five;
        _layout.NextButton.Interactable = time != PlayTime.Unlimited;
    }
}
