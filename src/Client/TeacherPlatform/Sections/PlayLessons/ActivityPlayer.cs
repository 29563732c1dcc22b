/*
 * Builds a bar with one button per activity, an optional roll call button in front and an end
 * button last, and treats the selected button as the state of the lesson. Pictures are loaded
 * first, then PostLoad creates the buttons, and SetUp presses the first one when the world is
 * ready. Clicks, arrow keys, automated play and finished digital activities all end in
 * OnButtonPressed, which records the time of the old activity, moves the selection and starts the
 * new one. The loader runs digital activities, while the display buffer shows the pictures.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Activities;
using Client.GameData.Common;
using Client.Screens.Common;
using Client.TeacherPlatform.Sections.DIYLessons;
using Client.TeacherPlatform.Utility;
using Client.UIs.DebugMenu;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Velmont.Curriculum.Data.Documents;

namespace Client.TeacherPlatform.Sections.PlayLessons;

/// <summary>Plays activities for the whole class, one at a time. It shows a picture for those led by the teacher, and runs the digital ones.</summary>
public sealed partial class ActivityPlayer : Scope
{
    public const string RollCallId = "41a483c8-6d03-4c0d-a3ee-c9646b742896";

    /// <summary>The texts that are shown on the pictures of certain activities, by the activity's id.</summary>
    private static readonly Dictionary<DocumentID, string> LiveTexts = new()
    {
        ["b871b618-99e0-4b15-9ab0-b244527e32c6"] = "Hello!",
        ["6373647d-b9d8-496f-9e6f-d269c612f1c9"] = "Bye bye!",
    };

    /// <summary>
    /// LoadPicture fills this for each activity before the buttons exist. ShowPicture reads it
    /// without a check, so an activity that was not loaded would throw.
    /// </summary>
    private readonly Dictionary<ClassroomActivity, ActivityDisplayBuffer.ImageBuffer> _activityTextures = [];
    private readonly List<PlayLessonActivityItem> _buttons = [];
    private readonly Automatable _automatable = new();
    private readonly List<ClassroomActivity> _activities;
    private readonly ClassroomActivity? _rollCallActivity;
    private readonly PlayLessonsSection _playLessons;
    private readonly LessonPlayActivityLoader _activityLoader;
    private readonly ActivityInfoBar _activityBar;
    /// <summary>
    /// Runs while a normal activity is selected, and is null during roll call and on the end
    /// screen.
    /// </summary>
    private Timer? _stopwatch;
    private bool _hasSetUpDisplay;

    public ActivityPlayer(List<ClassroomActivity> activities, PlayLessonsSection playLessons, SceneObject activityBarObject, bool showRollCall)
        : base(keepScreenActive: false)
    {
        _activities = activities;
        _playLessons = playLessons;
        _rollCallActivity = showRollCall ? FindRollCall() : null;
        TeacherPlatform.Instance!.Navigation.Banner.Display(Banner.DisplayType.Hidden);
        _activityBar = new ActivityInfoBar(activityBarObject, this, showInfoBar: false);
        _activityBar.SetActive(false);
        _activityLoader = SetDependant(new LessonPlayActivityLoader(playLessons));
        // The bar must already exist here, because its height decides how much room is left for
        // the cameras.
        LeaveRoomForBar();
        GameCanvas.OnEnforceAspectRatio += LeaveRoomForBar;
        // The aspect ratio event outlives the player, so the handler has to be removed. Sound is
        // restored because a button press may have muted it.
        Deleted += _ =>
        {
            GameCanvas.OnEnforceAspectRatio -= LeaveRoomForBar;
            _activityBar.Reset();
            ToggleAudio(true);
        };
    }

    public override bool ShouldShowLoadingIcon => false;

    public PlayLessonActivityItem? CurrentlySelectedBtn => _buttons.Find(static button => button.IsSelected);

    private ActivityDisplayBuffer Display => _playLessons.DisplayBuffer;

    /// <summary>Mutes or unmutes all sound without changing the teacher's own sound settings.</summary>
    public static void ToggleAudio(bool enable) => AudioSetting.Hush(!enable);

    /// <summary>Presses the button beside the selected one.</summary>
    public void SwitchButton(bool toNext) => Neighbour(toNext)?.Click();

    /// <summary>
    /// Switches to a button's activity. The press is ignored while the lesson or an activity is loading, while an activity restarts, and on the end screen
    /// until the last activity has stopped.
    /// </summary>
    public void OnButtonPressed(PlayLessonActivityItem button)
    {
        if (ActivityManager.Instance!.Current is { IsRestarting: true })
            return;
        CommonUI.Instance?.CloseInGameMenuIfOpen();
        if (CurrentlySelectedBtn is { Type: PlayLessonActivityItem.ButtonType.End } && _activityLoader.IsDestroyingActivity)
            return;
        if (button.IsSelected || _playLessons.IsLoadingWorld || Display.IsAnimatingDisplays)
            return;
        // Sound stays off until the main loop of a digital activity starts. Clearing the current
        // activity keeps the end of the one being left from advancing the lesson a second time.
        ToggleAudio(false);
        _currentDigitalActivity = null;
        _playLessons.SetLoadingIconVisible(false);
        // The time belongs to the button that is still selected, so it must be recorded before the
        // selection moves.
        RecordTime();
        ScrollTo(button);
        SelectButton(button);
        _playLessons.ShowEndScreen(button.Type == PlayLessonActivityItem.ButtonType.End);
        if (button.Activity is { } activity)
        {
            StartActivity(button, activity);
            return;
        }

        // The end button has no activity: whatever still runs is cleaned up, and automated play
        // leaves the lesson through the return button.
        _activityLoader.CleanUp();
        Automate(button, _playLessons.Layout.ReturnButton.Press);
    }

    public void SelectButton(PlayLessonActivityItem button) => _buttons.ForEach(other => other.SetSelected(other == button));

    protected override void CreatePhysicals()
    {
        ActivityInstructionsPopup.Initialise(_playLessons);
        _ = new PlayLessonActivityItem(this);
    }

    protected override IEnumerator LoadAllContent()
    {
        // OfType drops the roll call when it is null, and Distinct loads an activity that occurs
        // twice in the lesson just once.
        yield return NewBarrier([.. _activities.Append(_rollCallActivity).OfType<ClassroomActivity>().Distinct().Select(LoadPicture)]);
        yield return OverridenPictureData.Initialize(_playLessons);
        yield return base.LoadAllContent();
    }

    protected override void PostLoad()
    {
        // With roll call, the first activity of the lesson is button 1 instead of 0.
        _playLessons.ShiftActivityIndex = _rollCallActivity == null ? 0 : 1;
        if (_rollCallActivity != null)
            AddButton(_rollCallActivity, PlayLessonActivityItem.ButtonType.RollCall);
        foreach (var activity in _activities)
            AddButton(activity, PlayLessonActivityItem.ButtonType.Normal);
        AddButton(null, PlayLessonActivityItem.ButtonType.End);
        // Gives the class a picture while the world loads. SetUp then presses the first button,
        // which may be roll call and replace it.
        if (_activities.Count > 0)
            ShowPicture(_activities[0]);
        NewCoroutine(SetUp);
    }

    /// <summary>
    /// Arrow keys do nothing before the first button has been pressed by SetUp or while a popup is
    /// visible. At either end of the bar there is no neighbour, so the key has no effect.
    /// </summary>
    protected override void Step()
    {
        base.Step();
        if (!_hasSetUpDisplay || BasePopup.CurrentlyDisplayed is { IsHidden: false })
            return;
        if (Keyboard.WentDown(Key.Left))
            SwitchButton(toNext: false);
        else if (Keyboard.WentDown(Key.Right))
            SwitchButton(toNext: true);
    }

    /// <summary>
    /// Returns null if the collection has no roll call activity, and the lesson then starts without
    /// that button even when it was requested.
    /// </summary>
    private static ClassroomActivity? FindRollCall() =>
        CollectionManager.CurriculumObjects.Find<ClassroomActivity>(RollCallId) is { } activity
            ? ClassroomLesson.CreateLevelActivity(activity, ActivityData.Default)
            : null;

    /// <summary>
    /// Converts the bar's height from canvas units to view port units. For example, a bar of 216 on
    /// a canvas 1080 high takes 0.2 of a view port of height 1, so both cameras start at 0.2 and
    /// get a height of 0.8.
    /// </summary>
    private void LeaveRoomForBar()
    {
        var full = GameCanvas.FullViewPort;
        var barHeight = full.Height * _activityBar.Height / GameCanvas.CanvasResolution.Y;
        var areaAboveBar = new Rect(full.X, full.Y + barHeight, full.Width, full.Height - barHeight);
        GameCanvas.SetCanvasCameraRect(areaAboveBar, this);
        GameCanvas.SetMainCameraRect(areaAboveBar, this);
    }

    /// <summary>
    /// An activity without a lesson image, or whose icon has no sprite, gets the placeholder. An id
    /// without a live text gives null, which hides the text on the picture.
    /// </summary>
    private IEnumerator LoadPicture(ClassroomActivity activity)
    {
        var icon = activity.LessonImage?.LoadIcon(this);
        yield return icon;
        var sprite = icon?.Value.Sprite ?? Placeholder.Sprite;
        _activityTextures[activity] = new ActivityDisplayBuffer.ImageBuffer(sprite?.Texture, LiveTexts.GetValueOrDefault(activity.ID));
    }

    private void AddButton(ClassroomActivity? activity, PlayLessonActivityItem.ButtonType type)
    {
        var button = CloneMaster<PlayLessonActivityItem>();
        button.Initialise(activity, type);
        // Normal buttons are ignored while a digital activity restarts or exits. Roll call and end
        // go through even during an exit, but OnButtonPressed still refuses them during a restart.
        button.OnItemPressed += () =>
        {
            if (type != PlayLessonActivityItem.ButtonType.Normal || !IsDigitalActivityBusy)
                OnButtonPressed(button);
        };
        button.OnInfoPressed += SuspendForInstructions;
        button.OnInfoClosed += ResumeAfterInstructions;
        _activityBar.AddActivityInfoItem(button, shift: false);
        _buttons.Add(button);
    }

    private IEnumerator SetUp()
    {
        // OnButtonPressed ignores presses while the world is loading, so an earlier first press
        // would be lost.
        while (_playLessons.IsLoadingWorld)
            yield return null;
        FollowActivities();
        _activityBar.SetActive(true);
        _activityBar.AlignToTheLeft();
        OnButtonPressed(_buttons[0]);
        // Set after the first press, so that this press does not scroll the bar.
        _hasSetUpDisplay = true;
    }

    /// <summary>Returns the button after or before the selected one, if there is one.</summary>
    private PlayLessonActivityItem? Neighbour(bool toNext) =>
        CurrentlySelectedBtn is { } selected ? _buttons.ElementAtOrDefault(_buttons.IndexOf(selected) + (toNext ? 1 : -1)) : null;

    private void ScrollTo(PlayLessonActivityItem button)
    {
        if (_hasSetUpDisplay && !button.IsFullyInDisplay)
            _activityBar.Shift(left: button.Position.X > _activityBar.Position.X, ActivityInfoBar.NumItemsToShift);
    }

    private void StartActivity(PlayLessonActivityItem button, ClassroomActivity activity)
    {
        // The picture must come before loading: showing it resets IsAnimatingDisplays, which
        // LoadDigitalActivity then sets to block presses until the activity has loaded.
        ShowPicture(activity);
        if (button.Type == PlayLessonActivityItem.ButtonType.Normal)
            _stopwatch = SetDependant(new Timer(long.MaxValue, name: "Stopwatch Timer"));
        // A digital activity enables its info button and continues automated play later, from
        // OnActivityLoaded. One led by the teacher does both at once.
        if (activity.IsDigitalActivity)
        {
            LoadDigitalActivity(button);
            return;
        }

        _activityLoader.CleanUpIfAvailable();
        button.EnableInfoButton();
        Automate(button, () => SwitchButton(toNext: true));
    }

    /// <summary>Lets automated play perform an action, unless another button has been selected in the meantime.</summary>
    private void Automate(PlayLessonActivityItem button, Action action) => _automatable.RequiresAction(() =>
    {
        if (!IsDeleted && button.IsSelected)
            action();
    });

    private void ShowPicture(ClassroomActivity activity)
    {
        Display.SetNextBufferTexture(_activityTextures[activity]);
        Display.AnimateDisplayOn(setImmediately: true);
        Display.SetVisible(true);
    }

    /// <summary>
    /// Does nothing if no normal activity was being timed. The index counts all buttons, including
    /// roll call.
    /// </summary>
    private void RecordTime()
    {
        if (_stopwatch == null)
            return;
        _playLessons.UpdateActivityHistory(_buttons.IndexOf(CurrentlySelectedBtn!), (int)_stopwatch.ElapsedSeconds);
        _stopwatch.Delete();
        _stopwatch = null;
    }
}
