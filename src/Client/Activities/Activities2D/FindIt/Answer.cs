using GameEngine;

namespace Client.Activities.Activities2D.FindIt;

/// <summary>What waits behind a door.</summary>
public sealed record Answer(string Text, Sprite? Sprite, AudioClip? Audio);
