using System.Collections.Generic;
using GameEngine;

namespace Client.Activities.Monster.Physicals;

/// <summary>Names the carry bone, the variable parts and the animator states of a monster template.</summary>
public sealed class MonsterEnemyStructure : ScriptComponent
{
    /// <summary>The bone under which a grabbed creature is carried.</summary>
    public SceneObject CarryAtBone { get; set; } = null!;

    /// <summary>The renderers that get the randomly chosen material.</summary>
    public List<Renderer> VariantRenderers { get; set; } = [];

    /// <summary>Alternative parts, of which exactly one stays.</summary>
    public List<SceneObject>? KeepOneRandomElement1 { get; set; }

    /// <inheritdoc cref="KeepOneRandomElement1"/>
    public List<SceneObject>? KeepOneRandomElement2 { get; set; }

    public string AnimStateNameJumpIn { get; set; } = "Jump_In";

    public string AnimStateNameJumpOut { get; set; } = "Jump_Out";

    public string AnimStateNameRun { get; set; } = "Run";

    public string AnimStateNameRunCarry { get; set; } = "Run_Carry";

    public string AnimStateNameIdle { get; set; } = "Idle";

    public string AnimStateNameGrab { get; set; } = "Grab";

    public string AnimStateNameKill { get; set; } = "Kill";

    public string AnimStateNameBlock { get; set; } = "Block";
}
