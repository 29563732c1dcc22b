using GameEngine;

namespace Client.Activities.Activities2D.CountingSheep.Physicals;

/// <summary>The templates of a landscape, of its cloud and of its picture for the winners.</summary>
public readonly record struct CountingTheme(ObjectTemplate Background, ObjectTemplate Button, ObjectTemplate Wow);
