using GameEngine;

namespace Client.UIs.FormattedText;

/// <summary>The text element that shows a sentence, and the parent object of its pictures.</summary>
public sealed record FormattedTextLayout(RichText TextField, SceneObject DialogueImagesContainerGO);
