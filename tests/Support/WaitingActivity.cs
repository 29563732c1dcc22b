using System;
using System.Collections;
using System.Collections.Generic;
using System.IO;
using Client.Account;
using Client.Activities;
using Client.Activities.Common.UITutorial;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using Client.Screens.Common;
using GameEngine;
using GameWorld.Learning.Core;
using Tech.FMOD;
using Tech.Speech;
using Velmont.Wrenfold.API.Models.Shared;

namespace Tests.Support;

/// <summary>An activity that only counts frames until a test gives it a result.</summary>
public sealed class WaitingActivity(ActivitySequence sequence) : ActivityMainLoop(sequence)
{
    public int FramesRun { get; private set; }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        for (; Result == null; FramesRun++)
            yield return null;
        Completed = true;
    }
}
