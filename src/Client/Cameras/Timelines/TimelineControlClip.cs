using GameEngine;

namespace Client.TimelineExtensions;

/// <summary>A clip that asks the player to tap a button, with the behaviour of the timeline before and after the tap. Not used at present.</summary>
public sealed class TimelineControlClip : ImprovedPlayable
{
    public PromptAction ActionAfterPrompt;
    public PromptIdle IdleDuringPrompt;
    public PromptLocation PromptLocation;

    /// <summary>The number of times that the button may appear in one playback; 0 for no limit.</summary>
    public int MaxTriggerCount;

    /// <summary>The number of times that the clip repeats before the button appears.</summary>
    public int TriggerPromptAfterLoopCount;

    /// <summary>The name of the button among the director's references.</summary>
    public string Prompt = "";

    public bool ShouldShowFadeDuringSkip;

    /// <summary>The duration of the whole fade, in seconds.</summary>
    public float TotalFadeDuration = 0.4f;

    public Color FadeColour = Color.White;

    /// <summary>The seconds that the button is shown while the timeline continues; 0 shows it until the clip ends.</summary>
    public float DurationToDisplayPromptWhenSetToNoIdle;

    public override Playable CreatePlayable(TimelineGraph graph, SceneObject owner)
    {
        return CreateBehaviour(graph, new TimelineControlBehaviour
        {
            PromptButton = TimelineOutput.ComponentOf<UiButton>(graph.Director.Resolve(Prompt)),
            IdleDuration = DurationToDisplayPromptWhenSetToNoIdle,
            ShouldShowFadeDuringSkip = ShouldShowFadeDuringSkip,
            TotalFadeDuration = TotalFadeDuration,
            FadeColour = FadeColour,
            TriggerPromptAfterLoopCount = TriggerPromptAfterLoopCount,
            ActionAfterPrompt = ActionAfterPrompt,
            IdleDuringPrompt = IdleDuringPrompt,
            MaxTriggerCount = MaxTriggerCount,
            PromptLocation = PromptLocation,
        });
    }
}
