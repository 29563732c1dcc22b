/*
 * Offers the template and clone tests members to fill and to observe. Private fields are read
 * through properties, so a test can see what a template wrote into them, while State, Changed and
 * WakeCount show what happens at run time.
 */
using System;
using System.Collections.Generic;
using GameEngine;

namespace Tests.Content;

/// <summary>A component for testing how templates set members of several kinds, and which members a clone copies.</summary>
public sealed class TemplateTestComponent : ScriptComponent
{
    public Transform? CarryAtBone;
    public Light? Lamp;
    public TemplateTestMood Mood;
    public TemplateTestState? State;

    private readonly List<SceneObject> _hats = [];
    private readonly TextAsset _note = null!;
    private readonly TemplateTestSize _size = new();
    private readonly float _speed = 1;

    public event Action? Changed;

    public List<SceneObject> Hats => _hats;

    public TextAsset Note => _note;

    public TemplateTestSize Size => _size;

    public float Speed => _speed;

    public int WakeCount { get; private set; }

    public void Change() => Changed?.Invoke();

    /// <summary>
    /// Counting, where a flag would do for one call, reveals a second one.
    /// </summary>
    protected override void Wake() => WakeCount++;
}
