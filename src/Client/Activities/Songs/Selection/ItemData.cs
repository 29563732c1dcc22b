using GameEngine;

namespace Client.Activities.Songs.Selection;

/// <summary>Marks a picture on the <see cref="SelectionUI"/> with the item slot that it belongs to.</summary>
public sealed class ItemData : ScriptComponent
{
    public int Index;
}
