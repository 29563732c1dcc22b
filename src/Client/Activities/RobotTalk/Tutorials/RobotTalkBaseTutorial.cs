using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Account;
using Client.Activities.Common.Tutorials;
using Client.Activities.Common.UI;
using Client.Activities.Common.UITutorial;
using Client.Areas;
using Client.Areas.Generated;
using Client.Cinecameras;
using Client.EditorWorldData;
using Client.Entities.ActivityLauncher;
using Client.Entities.ActivityLauncher.Requirements;
using Client.Enums;
using Client.FMOD.Generated.BankEvents;
using Client.Learning;
using Client.Physicals;
using Client.Physicals.Characters;
using Client.Screens;
using Client.Screens.Common;
using Client.Stories;
using GameEngine;
using GameWorld.Learning.Core;
using Tech.Engine;
using Tech.Engine.Easing;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using Tech.Speech;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Activities.RobotTalk.Tutorials;

/// <summary>A step of the tutor that follows the flow of robot talk.</summary>
public abstract class RobotTalkBaseTutorial(UITutorialSpots tutorial, RobotTalkActivity activity) : TutorialMonkeySequence(tutorial, activity)
{
    protected RobotTalkActivity Activity { get; } = activity;

    public static IEnumerator WaitUntil(RobotTalkActivity activity, RobotTalkFlowState state)
    {
        while (activity.FlowState != state)
            yield return null;
    }

    public static IEnumerator WaitWhile(RobotTalkActivity activity, RobotTalkFlowState state)
    {
        while (activity.FlowState == state)
            yield return null;
    }

    public IEnumerator WaitUntil(RobotTalkFlowState state) => WaitUntil(Activity, state);

    public IEnumerator WaitWhile(RobotTalkFlowState state) => WaitWhile(Activity, state);
}
