using System.Collections.Generic;
using GameEngine;

namespace Client.Animations;

/// <summary>Says which effects a model shows at the events of its animations. It stands on the root of the model.</summary>
public abstract class FXEventDict : ScriptComponent
{
    /// <summary>A new table of effects by the name of the clip, then by the text of the event.</summary>
    public abstract Dictionary<string, Dictionary<string, Data>> Make();

    public sealed class Data
    {
        /// <summary>The key of the effect's template.</summary>
        public object AssetKey { get; set; } = null!;

        /// <summary>Whether the effect is there only once at a time, and ends with its clip.</summary>
        public bool OneOff { get; set; }

        /// <summary>The path below the model of what carries the effect; empty for one that stays where it began.</summary>
        public string SpawnBone { get; set; } = "";
    }
}
