using System.Collections.Generic;
using Client.TeacherPlatform.Utility;
using Tech.Engine;

namespace Client.TeacherPlatform;

/// <summary>Starts a lesson or a list of activities for the whole class.</summary>
public static class LessonStarter
{
    /// <summary>Starts a lesson. If it needs materials, first asks whether the teacher has them.</summary>
    public static void Start(Scope scope, ClassroomLesson lesson)
    {
        if (scope.IsDeleted)
            return;
        if (lesson.ShouldShowMaterialsPopup())
            MaterialsListPopup.Show(scope, lesson, Begin);
        else
            Begin();

        void Begin() => Play(scope, new NavigationPackage { Lesson = lesson });
    }

    /// <summary>Starts a list of activities without a lesson. Not used at present.</summary>
    public static void Start(Scope scope, List<ClassroomActivity> activities) =>
        Play(scope, new NavigationPackage { Activities = activities, AnalyticsName = "CustomActivityList" });

    public static void StartLibraryActivity(Scope scope, ClassroomActivity activity) => Play(scope, new NavigationPackage
    {
        Activities = [activity],
        AnalyticsName = $"Library/{activity.Name}/{activity.ActivityData?.SourceCurriculumDocumentId}",
    });

    private static void Play(Scope scope, NavigationPackage package)
    {
        package.Section = Section.PlayLessons;
        if (!scope.IsDeleted)
            TeacherPlatform.Instance!.Navigation.NavigateTo(package);
    }
}
