using Client.Account;
using GameEngine;
using Velmont.Wrenfold.Classroom.API.Models.Shared;

namespace Client.TeacherPlatform;

/// <summary>The classroom on the big screen; so far only what courses ask of it.</summary>
public sealed class TeacherPlatform
{
    /// <summary>Null while no classroom is open.</summary>
    public static TeacherPlatform? Instance { get; internal set; }

    public static bool IsRunning => Instance != null;

    public static Class? CurrentClass => Pellora.ClassroomService?.SelectedClass?.Class;

    public CurriculumChoice CurriculumChoice { get; private set; }

    /// <summary>What stands here shows above the platform's dark overlay. Null before the platform has its layout.</summary>
    public UiRect? HighlightsContainer { get; internal set; }

    /// <summary>A forced choice stays.</summary>
    public void SetCurriculumChoice(CurriculumChoice choice)
    {
        if (!CurriculumChoice.HasFlag(CurriculumChoice.Forced))
            CurriculumChoice = choice;
    }
}
