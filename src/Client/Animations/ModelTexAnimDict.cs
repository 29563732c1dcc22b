using System;
using System.Collections.Generic;
using GameEngine;

namespace Client.Animations;

/// <summary>Says which eyes and mouths of a model change their pictures. It stands on the root of the model.</summary>
public abstract class ModelTexAnimDict : ScriptComponent
{
    public abstract List<Data> Make();

    public sealed class Data
    {
        public string Name { get; set; } = "";

        /// <summary>The path of the renderer below the model.</summary>
        public string SkinnedMeshRendererPath { get; set; } = "";

        /// <summary>The key of an <see cref="AnimationCurvesAuthoredAsset"/>.</summary>
        public object CurveAssetKey { get; set; } = null!;

        /// <summary>The enumeration of the materials, one for each picture.</summary>
        public Type MaterialGroupAssetKey { get; set; } = null!;

        /// <summary>What the names of the materials begin with; three digits with the number of the picture follow.</summary>
        public string MaterialPrefixName { get; set; } = "";

        public Data Duplicate()
        {
            var copy = (Data)MemberwiseClone();
            copy.Name += "Copy";
            return copy;
        }
    }
}
