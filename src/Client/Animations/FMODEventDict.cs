using System.Collections.Generic;
using GameEngine;

namespace Client.Animations;

/// <summary>The table of the sounds that a model plays at its animation events. This component belongs on the root of the model.</summary>
public abstract partial class FMODEventDict : ScriptComponent
{
    /// <summary>The ways in which the value of a parameter is determined.</summary>
    public enum ParameterType
    {
        FloatFixedValue,
        FloatRuntimeValue,
    }

    /// <summary>The sources from which a parameter can take its value when the sound plays.</summary>
    public enum RuntimeValue
    {
        /// <summary>Not used at present. The parameter keeps its value.</summary>
        ActivityVariantDefined,

        LocalisationLanguage,
        FootstepsByAreaSurface,
        AnimatorWalkSpeed,
    }

    /// <summary>Creates the table, by the name of the clip and then by the text of the event.</summary>
    public abstract Dictionary<string, Dictionary<string, Data>> Make();

    /// <summary>The sound of one animation event.</summary>
    public sealed class Data
    {
        /// <summary>A member of one of the enumerations of sound events.</summary>
        public object? FMODEventKey { get; set; }

        /// <summary>Whether the sound is not repeated until the model has played another one.</summary>
        public bool OneOff { get; set; }

        public bool StopEventAfterAnimation { get; set; }

        public List<Parameter>? Parameters { get; set; }
    }
}
