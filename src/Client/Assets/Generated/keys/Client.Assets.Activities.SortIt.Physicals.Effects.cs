///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.SortIt.Physicals.Effects.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.SortIt.Physicals;

/// <summary>
/// Names two effects, one for the activity's end, 0, and one for a sortable vanishing, 1.
/// </summary>
public enum Effects
{
	ActivityEnd,
	SortableDissapear,
}
