using System.Collections;
using Engine;

namespace QV.Framework;

/// <summary>A routine that the scheduler steps, and what it waits for.</summary>
public sealed class CoroutineNode(IEnumerator fiber)
{
    internal readonly IEnumerator fiber = fiber;
    internal int waitForFrame = -1;
    internal float waitForTime = -1;
    internal CoroutineNode? waitForCoroutine;

    public bool finished { get; internal set; }
}

/// <summary>
/// Steps routines once a pass, the youngest first. A step yields nothing or a number of frames (int), of seconds (float), or
/// another node to wait for. Unlike the engine's routines, a new one first runs in the next pass.
/// </summary>
public sealed class CoroutineScheduler
{
    internal readonly List<CoroutineNode> nodes = [];        // in order of their start: a pass goes backwards
    int currentFrame;
    float currentTime;

    public CoroutineNode? StartCoroutine(IEnumerator? fiber)
    {
        if (fiber == null) return null;
        var node = new CoroutineNode(fiber);
        nodes.Add(node);
        return node;
    }

    public void UpdateAllCoroutines(int frame, float time)
    {
        (currentFrame, currentTime) = (frame, time);
        for (int i = nodes.Count - 1; i >= 0; i--)
        {
            var node = nodes[i];
            if (!IsDue(node)) continue;
            try { Step(node); }
            catch (Exception e)
            {
                node.finished = true;
                Log.Fault("A routine of the scheduler", e);
            }
            if (node.finished) nodes.RemoveAt(i);       // who started meanwhile stands behind it
        }
    }

    bool IsDue(CoroutineNode node)
    {
        if (node.waitForFrame > 0) return currentFrame >= node.waitForFrame;
        if (node.waitForTime > 0) return currentTime >= node.waitForTime;
        return node.waitForCoroutine is not { finished: false };
    }

    void Step(CoroutineNode node)
    {
        (node.waitForFrame, node.waitForTime, node.waitForCoroutine) = (-1, -1, null);
        if (!node.fiber.MoveNext())
        {
            node.finished = true;
            return;
        }
        switch (node.fiber.Current)
        {
            case null: node.waitForFrame = currentFrame + 1; break;
            case int frames: node.waitForFrame = currentFrame + frames; break;
            case float seconds: node.waitForTime = currentTime + seconds; break;
            case CoroutineNode other: node.waitForCoroutine = other; break;
            case var odd: throw new ArgumentException($"CoroutineScheduler: Unexpected coroutine yield type: {odd.GetType().Name}");
        }
    }
}
