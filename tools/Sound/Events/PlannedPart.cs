using System.Collections.Generic;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>A part of an event before its sounds are synthesised.</summary>
/// <param name="Cues">The simultaneous sounds.</param>
/// <param name="RepeatCondition">The condition under which the part repeats. With null it repeats only in a looping event, and then always.</param>
/// <param name="Seconds">The time after which the part repeats or the next one begins, even if this one still sounds; 0 waits for its end.</param>
public sealed record PlannedPart(IReadOnlyList<PlannedCue> Cues, BankCondition? RepeatCondition = null, double Seconds = 0);
