using System.Collections;
using System.Linq;
using Client.Account;
using Client.Areas.Generated;
using Client.EditorWorldData;
using Client.Entities.ActivityLauncher;
using Client.Enums;
using Client.Screens.Common;
using Client.TeacherPlatform.Sections.PlayLessons;
using GameEngine;

namespace Client.Activities.RollCall;

/// <summary>A card for each pupil of the class, to be tapped by those who are here. It lasts until the teacher goes on.</summary>
public sealed class RollCallActivity : ActivityMainLoop
{
    public const string SceneName = "RollCall";

    private readonly RollCallUI _ui;

    public RollCallActivity(ActivitySequence sequence) : base(sequence) => _ui = new RollCallUI(this);

    public override CommonUI.DisplayMode CommonUIDisplayMode => CommonUI.DisplayMode.HIDDEN;

    private static PlayLessonsSection Lesson => TeacherPlatform.TeacherPlatform.Instance!.Navigation.PlayLessons;

    public override RuntimeObjectCamera GetStartCameraData() => WorldAreaData.RollCallActivity.MainCam;

    public override LerpMode GetStartLerpMode() => LerpMode.Snap;

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        var scene = Scenes.LoadAsync(SceneName);
        Deleted += _ => scene.Abandon();
        while (!scene.IsDone)
            yield return null;
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        var pupils = Pellora.ClassroomService!.SelectedClass?.Enrollment ?? [];
        _ui.Instantiate();
        _ui.PopulateStudentCards(pupils.Select(static pupil => new RollCallData(pupil, Lesson.GetStudentRollCallStatus(pupil.Id))));
        _ui.OnStudentCardClick += static (data, status) => Lesson.SetStudentRollCallStatus(data.Student.Id, status);
        yield return _ui;
    }
}
