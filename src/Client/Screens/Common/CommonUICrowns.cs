using System;
using System.Collections;
using System.Collections.Generic;
using Client.Layouts.Screens.Common.CommonUI;
using GameEngine;
using Tech.Engine;

namespace Client.Screens.Common;

/// <summary>
/// The three crowns on the crest. They stay empty at present, because nothing starts the
/// <see cref="Sequences.CelebrateProgression.CelebrateProgressionSequence"/> that would fill them.
/// </summary>
public sealed class CommonUICrowns(CommonUI ui)
{
    public const int MaxCrown = 3;

    /// <summary>The progression units that fill a crown. The last crown takes one more.</summary>
    public const int CrownThreshold = 25;

    private const int MinimumFillMs = 4000;

    private readonly CrownXP _master = new(ui.Scope);
    private readonly List<CrownXP> _crowns = [];

    /// <summary>Returns the units that are missing until the current crown is full.</summary>
    public static int CalculateVolumeNeededToFullFillCrown(int unitProgression)
    {
        var (crown, rest) = Locate(unitProgression);
        return ThresholdOf(crown) - rest;
    }

    /// <summary>Returns the number of crowns that are full.</summary>
    public static int CalulateNumberOfCrownsByProgression(int unitProgression) => Locate(unitProgression).Crown;

    /// <summary>Returns the fill level of the current crown before and after a gain, from 0 to 1.</summary>
    public static (float From, float To) CalculateCrownFill(int initialProgression, int fillProgression)
    {
        var (crown, rest) = Locate(initialProgression);
        float threshold = ThresholdOf(crown);
        return (rest / threshold, Math.Min((rest + fillProgression) / threshold, 1));
    }

    public void InstantiateCrowns(CommonUILayout layout)
    {
        foreach (var slot in (ReadOnlySpan<SceneObject>)[layout.Crown1, layout.Crown2, layout.Crown3])
        {
            var crown = _master.Clone();
            crown.SetToLayout(slot);
            _crowns.Add(crown);
            slot.Active = false;
        }
    }

    /// <summary>Shows a progression without animation.</summary>
    public void UpdateCrowns(float unitProgression)
    {
        // This ignores that the last crown takes one more unit.
        var units = MathF.Round(unitProgression);
        for (var i = 0; i < _crowns.Count; i++)
        {
            _crowns[i].SetFill(0, Math.Clamp(units / CrownThreshold - i, 0, 1), i + 1);
            _crowns[i].Fill(animated: false);
        }
    }

    /// <summary>Animates each crown that gains progress: it flies to the avatar, fills up and returns.</summary>
    public IEnumerator RunCrownSequence(int initialProgression, int deltaProgression, Action? OnIncrease = null, Action? OnIncreasePost = null)
    {
        var reached = initialProgression;
        var end = initialProgression + deltaProgression;
        while (reached < end)
        {
            var gain = Math.Min(end - reached, CalculateVolumeNeededToFullFillCrown(reached));
            // Tell the caller about the progress even if all crowns are full.
            OnIncrease?.Invoke();
            var index = CalulateNumberOfCrownsByProgression(reached);
            if (index >= MaxCrown)
                yield break;

            var crown = _crowns[index];
            var (from, to) = CalculateCrownFill(reached, gain);
            crown.SetFill(from, to, index + 1);
            yield return crown.Enter();
            yield return ui.NewBarrier(crown.Fill(animated: true), ui.NewTimer(MinimumFillMs));
            yield return crown.Exit();
            reached += gain;
            UpdateCrowns(reached);
            OnIncreasePost?.Invoke();
        }
    }

    private static int ThresholdOf(int crown) => crown < MaxCrown - 1 ? CrownThreshold : CrownThreshold + 1;

    /// <summary>Returns the index of the crown that a progression has reached, and the units in it.</summary>
    private static (int Crown, int Units) Locate(int progression)
    {
        var crown = 0;
        while (progression >= ThresholdOf(crown))
        {
            progression -= ThresholdOf(crown);
            crown++;
        }

        return (crown, progression);
    }
}
