using System.Numerics;
using GameEngine;

namespace Client.Activities.DigitalActivities.LetsCount;

/// <summary>How many shapes there are, and how the grid lays them out.</summary>
/// <param name="ConstraintCount">How many rows or columns, as the type says.</param>
public readonly record struct LetsCountSetting(int TotalButtonsCount, Vector2 CellSize, UiGridLimit ConstraintType, int ConstraintCount);
