///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Environment.Interactables.UI.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Environment.Interactables;

/// <summary>
/// Key for the ItemTag asset; Client.Assets.World has another enum named UI, so the namespace
/// decides which one is meant.
/// </summary>
public enum UI
{
	ItemTag,
}
