using System.Collections.Generic;
using GameEngine;

namespace Client.Activities.Songs.Timelines.Stage;

/// <summary>The anchor objects in a timeline song's scene at which the items of one tag are placed.</summary>
public sealed class SongVariantItemData
{
    public SongVariantItemData(string tag)
    {
        Tag = tag;
        SetSlotCount(1);
    }

    // The scene loader creates the object first and fills it afterwards.
    private SongVariantItemData() : this("")
    {
    }

    public string Tag { get; set; }

    /// <summary>The anchors. The array always holds exactly one list.</summary>
    public SceneObjectList[] Slots { get; set; } = [new()];

    /// <summary>Not used at present.</summary>
    public int SlotCount { get; set; }

    /// <summary>Not used at present.</summary>
    public bool AllItemsUseSameSlot { get; set; } = true;

    /// <summary>Not used at present.</summary>
    public bool HasSingleSlotPerItem { get; set; } = true;

    /// <summary>Adds empty anchors, or drops those beyond the count.</summary>
    public void SetSlotCount(int count)
    {
        var resized = new SceneObjectList();
        for (var i = 0; i < count; i++)
            resized.Add(i < Slots[0].Count ? Slots[0][i] : null);
        Slots[0] = resized;
        SlotCount = count;
    }

    /// <summary>Not used at present.</summary>
    public void SetItem(int slotIndex, int indexSceneObject, SceneObject? sceneObject) => Slots[slotIndex][indexSceneObject] = sceneObject;

    /// <summary>A list of anchor objects.</summary>
    public sealed class SceneObjectList
    {
        private readonly List<SceneObject?> _sceneObjects = [];

        public int Count => _sceneObjects.Count;

        public SceneObject? this[int index]
        {
            get => _sceneObjects[index];
            set => _sceneObjects[index] = value;
        }

        public void Add(SceneObject? sceneObject) => _sceneObjects.Add(sceneObject);
    }
}
