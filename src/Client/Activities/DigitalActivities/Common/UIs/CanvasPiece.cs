using System.Collections.Generic;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.DigitalActivities.Common.UIs;

/// <summary>A part of a game's UI, on the game canvas.</summary>
public abstract class CanvasPiece(Scope scope, object prefabKey) : Physical(scope)
{
    public override object PrefabKey => prefabKey;

    public override bool CanvasObject => true;

    /// <summary>Adds copies of a master to a row, or deletes the last ones, until the row has the given number of items.</summary>
    protected static void Fill<T>(List<T> row, int count, T master, SceneObject parent) where T : Physical
    {
        while (row.Count < count)
        {
            row.Add(master.Clone());
            row[^1].SetParentAndReset(parent);
        }

        while (row.Count > count)
        {
            row[^1].Delete();
            row.RemoveAt(row.Count - 1);
        }
    }
}
