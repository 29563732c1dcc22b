using System;
using System.Collections;
using System.Collections.Generic;
using Client.Layouts.Screens.Common.CommonUI;
using GameEngine;

namespace Client.Screens.Common;

/// <summary>The three crowns of the crest, which fill as the child gets on in a level.</summary>
public sealed class CommonUICrowns(CommonUI ui)
{
    public const int MaxCrown = 3;
    public const int CrownThreshold = 25;

    private const int ShortestFillMs = 4000;

    private readonly CrownXP _master = new(ui.Scope);
    private readonly List<CrownXP> _crowns = [];

    public static int CalculateVolumeNeededToFullFillCrown(int unitProgression)
    {
        var (crown, rest) = Locate(unitProgression);
        return ThresholdOf(crown) - rest;
    }

    public static int CalulateNumberOfCrownsByProgression(int unitProgression) => Locate(unitProgression).Crown;

    /// <summary>How full the crown that is being filled is before and after.</summary>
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
            var crown = (CrownXP)_master.CloneInstantiate();
            crown.SetToLayout(slot);
            _crowns.Add(crown);
            slot.Active = false;
        }
    }

    /// <summary>Shows a progression at once.</summary>
    public void UpdateCrowns(float unitProgression)
    {
        var units = MathF.Round(unitProgression);
        for (var i = 0; i < _crowns.Count; i++)
        {
            _crowns[i].SetFill(0, units / CrownThreshold - i, i + 1);
            _crowns[i].Fill(animated: false);
        }
    }

    /// <summary>Lets each crown that gains something fly to the child, fill and return.</summary>
    public IEnumerator RunCrownSequence(int initialProgression, int deltaProgression, Action? OnIncrease = null, Action? OnIncreasePost = null)
    {
        var reached = initialProgression;
        var end = initialProgression + deltaProgression;
        while (reached < end)
        {
            var gain = Math.Min(end - reached, CalculateVolumeNeededToFullFillCrown(reached));
            OnIncrease?.Invoke();
            var index = CalulateNumberOfCrownsByProgression(reached);
            if (index >= MaxCrown)
                yield break;

            var crown = _crowns[index];
            var (from, to) = CalculateCrownFill(reached, gain);
            crown.SetFill(from, to, index + 1);
            yield return crown.Enter();
            yield return ui.NewBarrier(crown.Fill(animated: true), ui.NewTimer(ShortestFillMs));
            yield return crown.Exit();
            reached += gain;
            UpdateCrowns(reached);
            OnIncreasePost?.Invoke();
        }
    }

    private static int ThresholdOf(int crown) => crown < MaxCrown - 1 ? CrownThreshold : CrownThreshold + 1;

    private static (int Crown, int Units) Locate(int progression)
    {
        var crown = 0;
        while (progression >= ThresholdOf(crown))
            progression -= ThresholdOf(crown++);
        return (crown, progression);
    }
}
