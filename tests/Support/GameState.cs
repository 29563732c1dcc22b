using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Client.Areas;
using Client.InteractiveWorld;
using Client.Physicals;
using Client.Screens;
using Client.Screens.Common;
using GameWorld.Core;
using Velmont.Curriculum.Data.Objects;
using Velmont.Wrenfold.API.Models.Shared;

namespace Tests.Support;

/// <summary>Short names for the parts of the running World edition that tests read most. Import them with <c>using static</c>.</summary>
public static class GameState
{
    public static Player Child => GameWorldRuntime.Player;

    /// <summary>The current area.</summary>
    public static Area Here => AreaManager.Instance!.Current!;

    /// <summary>The interactive props of the current area.</summary>
    public static List<NewInteractiveObject> InteractiveProps => [.. Here.GetDependants().OfType<NewInteractiveObject>()];

    /// <summary>The learning objects of the current area that have been loaded so far.</summary>
    public static List<DynamicInteractable> LearningObjects =>
        [.. RuntimeInstance.Runtime!.GetDependants().OfType<DynamicInteractable>().Where(static thing => thing.IsInstatiated)];

    public static StudentManager Students => Here.StudentManager;

    public static IInGameFlagStore Flags => Pellora.WorldService!.FlagStore;

    public static int Coins => Flags.GetValue(InGameFlags.Coins, 0);

    /// <summary>The words of the first progression level.</summary>
    public static List<CurriculumWord> FirstWords => GameWorldProgression.GetInstance().Progression.Levels[0].AllCurriculumWords;

    /// <summary>The set of common on-screen controls that is shown.</summary>
    public static CommonUI.DisplayMode Mode => CommonUI.CurrentDisplayMode;
}
