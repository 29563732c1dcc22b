using System.Collections.Generic;
using GameEngine;

namespace Client.Animations;

/// <summary>Says which sounds a model makes at the events of its animations. It stands on the root of the model.</summary>
public abstract partial class FMODEventDict : ScriptComponent
{
    public enum ParameterType
    {
        FloatFixedValue,
        FloatRuntimeValue,
    }

    /// <summary>What a parameter takes its value from at the moment in which the sound plays.</summary>
    public enum RuntimeValue
    {
        ActivityVariantDefined,
        LocalisationLanguage,
        FootstepsByAreaSurface,
        AnimatorWalkSpeed,
    }

    /// <summary>A new table of sounds by the name of the clip, then by the text of the event.</summary>
    public abstract Dictionary<string, Dictionary<string, Data>> Make();

    public sealed class Data
    {
        /// <summary>A member of one of the enumerations of sound events.</summary>
        public object? FMODEventKey { get; set; }

        /// <summary>Whether the sound waits for another one of the model before it is heard again.</summary>
        public bool OneOff { get; set; }

        public bool StopEventAfterAnimation { get; set; }

        public List<Parameter>? Parameters { get; set; }
    }
}
