using GameEngine;

namespace Client.UIs.FormattedText;

/// <summary>Where a sentence stands, and below which object its pictures do.</summary>
public sealed record FormattedTextLayout(RichText TextField, SceneObject DialogueImagesContainerGO);
