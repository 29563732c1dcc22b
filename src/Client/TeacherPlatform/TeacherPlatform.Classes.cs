using System.Collections;
using System.Collections.Generic;
using Client.Account;
using Client.Localisation;
using Client.TeacherPlatform.Lessons;
using Client.TeacherPlatform.Utility.ClassSelection;
using GameEngine;
using Tech.Flow;
using Velmont.Wrenfold.Classroom.API.Models.Shared;

namespace Client.TeacherPlatform;

public sealed partial class TeacherPlatform
{
    private const string NoClassName = "-";

    public static Class? CurrentClass => Pellora.ClassroomService?.SelectedClass?.Class;

    /// <summary>The classes that the teacher can choose from.</summary>
    public static IReadOnlyList<Class> Classes => Pellora.ClassroomService?.School.School?.Classes ?? [];

    public Sprite? ClassIcon { get; private set; }

    /// <summary>Selects a class, or none, and shows it once it has loaded.</summary>
    public void SwitchClass(Class? cl, bool shouldRebuildScheduler)
    {
        var loading = Pellora.ClassroomService!.SwitchClass(cl);
        Navigation.InspectClass.WaitForClass(loading);
        loading.Deleted += _ =>
        {
            // The teacher may have chosen another class in the meantime.
            if (IsDeleted || CurrentClass?.Id != cl?.Id)
                return;
            ShowSelectedClass(shouldRebuildScheduler);
            if (Pellora.ClassroomService.SelectedClass is ClassStore { HasHistory: false } store)
                NewCoroutine(() => PlanOnceHistoryArrives(store));
            if (Pellora.ClassroomService.SelectedClass is ClassStore { HasFailed: true })
                DisplayConnectionProblem(Strings.Connection.Error.ClassNotLoaded);
            else if (Navigation.AreMyLessonsMissing)
                DisplayConnectionProblem(Strings.Connection.Error.MyLessonsNotLoaded);
        };
    }

    /// <summary>Saves a taught lesson, and tells the teacher if the backend refuses it.</summary>
    /// <returns>A transient that ends when the backend has answered. It is not affected by navigation to another page.</returns>
    public Transient SaveLesson(IClassStore store, HistoricalLessonComplex lesson) =>
        NewCoroutine(() => store.PostHistory(lesson, () => DisplayConnectionProblem(Strings.Connection.Error.LessonNotSaved)));

    /// <summary>Tells the teacher that the class keeps its old course, and plans its lessons accordingly.</summary>
    public void CourseRefused()
    {
        DisplayConnectionProblem(Strings.Connection.Error.CourseNotSaved);
        ShowSelectedClass(shouldRebuildScheduler: true);
    }

    public void UpdateClassIcon()
    {
        Layout.ClassIcon.Sprite = ClassIcon;
        Layout.ClassName.Text = RichText.Escape(CurrentClass?.Name ?? NoClassName);
    }

    private void ChooseFirstClass()
    {
        Layout.ClassName.Text = NoClassName;
        Layout.MyClassesTabControl.SceneObject.Active = false;
        if (Pellora.ClassroomService!.IsOffline)
        {
            // A guest has exactly one class.
            ShowSelectedClass(shouldRebuildScheduler: true);
        }
        else if (Classes.Count == 0)
        {
            SwitchClass(null, shouldRebuildScheduler: false);
            if (Pellora.ClassroomService.School.School?.Classes != null)
                DisplayNoClassAssignedReminder();
        }
        else if (Classes is [var only])
        {
            SwitchClass(only, shouldRebuildScheduler: true);
        }
        else
        {
            ClassSelectSlidingPanel.Create(this).Arrived += choice => SwitchClass(choice.Value, shouldRebuildScheduler: true);
        }
    }

    /// <summary>Waits for the newest lessons of a class that was shown without them, and then plans and shows it again.</summary>
    private IEnumerator PlanOnceHistoryArrives(ClassStore store)
    {
        while (!store.HasHistory && Pellora.ClassroomService?.SelectedClass == store)
            yield return null;
        if (Pellora.ClassroomService?.SelectedClass == store)
            ShowSelectedClass(shouldRebuildScheduler: true);
    }

    private void ShowSelectedClass(bool shouldRebuildScheduler)
    {
        UpdateClassIcon();
        Layout.MyClassesTabControl.SceneObject.Active = CurrentClass != null && CurriculumBranding.HasOneTouchStart;
        if (CurrentClass != null && shouldRebuildScheduler)
            LessonScheduler.BuildSchedule(CurrentClass);
        if (!Navigation.InspectClass.IsShowing)
            return;
        if (CurrentClass == null)
            OpenDefaultSection(true);
        else
            Navigation.BreadCrumbs.ReloadCurrent();
    }
}
