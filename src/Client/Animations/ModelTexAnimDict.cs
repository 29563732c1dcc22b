using System;
using System.Collections.Generic;
using GameEngine;

namespace Client.Animations;

/// <summary>The table of a model's eyes and mouths whose textures are animated. This component belongs on the root of the model.</summary>
public abstract class ModelTexAnimDict : ScriptComponent
{
    public abstract List<Data> Make();

    /// <summary>One animated eye or mouth.</summary>
    public sealed class Data
    {
        public string Name { get; set; } = "";

        /// <summary>The path of the renderer below the model.</summary>
        public string SkinnedMeshRendererPath { get; set; } = "";

        /// <summary>The key of an <see cref="AnimationCurvesAuthoredAsset"/>.</summary>
        public object CurveAssetKey { get; set; } = null!;

        /// <summary>The enumeration of the materials, one for each texture.</summary>
        public Type MaterialGroupAssetKey { get; set; } = null!;

        /// <summary>The prefix of the material names. It is followed by the number of the texture in three digits.</summary>
        public string MaterialPrefixName { get; set; } = "";

        /// <summary>Not used at present.</summary>
        public Data Duplicate()
        {
            var copy = (Data)MemberwiseClone();
            copy.Name += "Copy";
            return copy;
        }
    }
}
