using System.Numerics;
using GameEngine;

namespace Client.Activities.DigitalActivities.LetsCount;

/// <summary>The number of shapes in a counting game, and the layout of their grid.</summary>
/// <param name="ConstraintCount">The number of rows or columns, depending on <paramref name="ConstraintType"/>.</param>
public readonly record struct LetsCountSetting(int TotalButtonsCount, Vector2 CellSize, UiGridLimit ConstraintType, int ConstraintCount);
