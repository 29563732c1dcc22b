using GameEngine;

namespace Client.Activities.Activities2D.CountingSheep.Physicals;

/// <summary>The templates of a theme of the counting game: its landscape, its cloud button and its final picture.</summary>
public readonly record struct CountingTheme(ObjectTemplate Background, ObjectTemplate Button, ObjectTemplate Wow);
