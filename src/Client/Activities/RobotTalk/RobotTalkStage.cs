using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Account;
using Client.Activities.Common.Tutorials;
using Client.Activities.Common.UI;
using Client.Activities.Common.UITutorial;
using Client.Activities.RobotTalk.Tutorials;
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

namespace Client.Activities.RobotTalk;

/// <summary>The backdrop of the stage. It stands only during the game, because it would block the area's own camera.</summary>
public sealed class RobotTalkStage(Scope scope) : Physical(scope)
{
    public override object? PrefabKey => null;

    protected override IEnumerator LoadInternal()
    {
        var loading = Asset.LoadAsyncUnmanaged<ObjectTemplate>("Activities/RobotTalk/Stage");
        yield return loading;
        Template = loading.Value;
    }
}
