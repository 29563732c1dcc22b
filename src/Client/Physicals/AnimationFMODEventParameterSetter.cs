using System;
using System.Collections.Generic;
using System.Linq;
using Client.Animations;
using Client.Areas;
using Client.Localisation;
using GameEngine;
using Tech.FMOD;
using Tech.General;
using Footsteps = Client.FMOD.Generated.BankEvents.FMODBanks.World_Bank.Footsteps;
using WorldKey = Client.FMOD.Banks.Master_Bank.sfx.World;

namespace Client.Physicals;

/// <summary>Sets the parameters of a model's animation sounds. Some values are taken from the running game.</summary>
public static class AnimationFMODEventParameterSetter
{
    private static readonly FMODEventParameter[] FootstepParameters = CreateFootstepParameters();

    /// <summary>Returns an action that sets the parameters of a loaded sound, or null if there are none.</summary>
    public static Action<FMODEvent>? CreateSetParameterFunc(IReadOnlyList<FMODEventDict.Parameter>? parameters) =>
        parameters is { Count: > 0 } ? sound => SetParameter(sound, parameters) : null;

    public static void SetParameter(FMODEvent sound, IReadOnlyList<FMODEventDict.Parameter>? parameters)
    {
        for (var i = 0; i < parameters?.Count; i++)
        {
            var parameter = parameters[i];
            if (parameter.Type == FMODEventDict.ParameterType.FloatFixedValue)
                sound.SetFloat(parameter.Name, (float)parameter.Value);
            else if (parameter.Type == FMODEventDict.ParameterType.FloatRuntimeValue)
                SetParameterRuntimeValue(sound, parameter);
        }
    }

    /// <summary>Sets a parameter from the running game. If its source is not available, it keeps its value.</summary>
    public static void SetParameterRuntimeValue(FMODEvent sound, FMODEventDict.Parameter parameter)
    {
        switch ((FMODEventDict.RuntimeValue)parameter.Value)
        {
            case FMODEventDict.RuntimeValue.AnimatorWalkSpeed:
                if (sound.EventTransform is { } place && place.SceneObject.Exists() && place.Get<Animator>() is { } animator)
                    sound.SetFloat(parameter.Name, animator.GetFloat(ActorAnimations.Parameters.WalkSpeed));
                break;
            case FMODEventDict.RuntimeValue.FootstepsByAreaSurface:
                if (sound.EventKey is WorldKey.Footsteps && AreaManager.Instance?.Current is { } area)
                    SetSurface(sound, area.SurfaceType);
                break;
            case FMODEventDict.RuntimeValue.LocalisationLanguage:
                sound.SetFloat(parameter.Name, (float)LocalisationManager.Language);
                break;
        }
    }

    /// <summary>Returns the footstep parameters for the kinds of ground, of which one is set at a time.</summary>
    public static FMODEventParameter[] CreateFootstepParameters() =>
        [
            .. AssemblyUtil.GetStaticPropertiesOf<FMODEventParameter>(typeof(Footsteps.Parameters)).Values
                .Where(static parameter => parameter != Footsteps.Parameters.Speed),
        ];

    private static void SetSurface(FMODEvent sound, FMODEventParameter ground)
    {
        foreach (var surface in FootstepParameters)
            sound.SetFloat(surface, surface.Key == ground.Key ? 1 : 0);
    }
}
