using System.Collections.Generic;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>A part of an event before its sounds are made.</summary>
/// <param name="Again">Under which condition it repeats itself.</param>
/// <param name="Seconds">When the next one begins, while this one may still ring; 0 waits for its end.</param>
public sealed record PlannedPart(IReadOnlyList<PlannedCue> Cues, BankCondition? Again = null, double Seconds = 0);
