using System.Collections.Generic;
using GameEngine;

namespace Client.Animations;

/// <summary>The table of the effects that a model shows at its animation events. This component belongs on the root of the model.</summary>
public abstract class FXEventDict : ScriptComponent
{
    /// <summary>Creates the table, by the name of the clip and then by the text of the event.</summary>
    public abstract Dictionary<string, Dictionary<string, Data>> Make();

    /// <summary>The effect of one animation event.</summary>
    public sealed class Data
    {
        /// <summary>The key of the effect's template.</summary>
        public object AssetKey { get; set; } = null!;

        /// <summary>Whether the effect ends with its clip. While it is the latest effect of the model, its event does not spawn it again.</summary>
        public bool OneOff { get; set; }

        /// <summary>The path, below the model, of the object that carries the effect. If it is empty, the effect stays where it was spawned.</summary>
        public string SpawnBone { get; set; } = "";
    }
}
