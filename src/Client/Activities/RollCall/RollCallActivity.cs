using System.Collections;
using System.Collections.Generic;
using Client.Account;
using Client.Areas.Generated;
using Client.EditorWorldData;
using Client.Entities.ActivityLauncher;
using Client.Enums;
using Client.Screens.Common;
using GameEngine;
using Velmont.Wrenfold.Shared.Classroom;
using Student = Velmont.Wrenfold.Classroom.API.Models.Shared.Student;

namespace Client.Activities.RollCall;

/// <summary>The roll call, in which the card of each pupil who is present is tapped. It lasts until the teacher goes on.</summary>
public sealed class RollCallActivity : ActivityMainLoop
{
    public const string SceneName = "RollCall";

    private readonly RollCallUI _ui;
    private readonly List<Student> _pupils;
    private List<RollCallData> _entries = [];

    public RollCallActivity(ActivitySequence sequence) : base(sequence)
    {
        _ui = new RollCallUI(this);
        _pupils = [.. Pellora.ClassroomService!.SelectedClass?.Enrollment ?? []];
    }

    public override CommonUI.DisplayMode CommonUIDisplayMode => CommonUI.DisplayMode.HIDDEN;

    public override RuntimeObjectCamera GetStartCameraData() => WorldAreaData.RollCallActivity.MainCam;

    public override LerpMode GetStartLerpMode() => LerpMode.Snap;

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        _entries = _pupils.ConvertAll(static pupil => new RollCallData(pupil));
        var scene = Scenes.LoadAsync(SceneName);
        Deleted += _ => scene.Abandon();
        while (!scene.IsDone)
            yield return null;
    }

    // In a lesson, the activity's picture covers the screen until the run begins. If the cards appeared only then, the class would see an empty scene first.
    protected override void PostLoad()
    {
        base.PostLoad();
        _ui.Instantiate();
        _ui.PopulateStudentCards(_entries);
        _ui.OnStudentCardClick += OnStudentCardClick;
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        yield return _ui;
    }

    private static void OnStudentCardClick(RollCallData entry, RollCallStatus status) =>
        TeacherPlatform.TeacherPlatform.Instance!.Navigation.PlayLessons.SetStudentRollCallStatus(entry.Student.Id, status);
}
