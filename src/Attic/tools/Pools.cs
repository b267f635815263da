using System.Numerics;
using Engine;
using vettle;

namespace QV.Util
{
    public interface IReusedObj { void Reset(); }

    /// <summary>Lends objects that can be made as new.</summary>
    public sealed class ReusedPool<T>(int initialBufferSize) where T : class, IReusedObj, new()
    {
        readonly Stack<T> m_objectStack = new(initialBufferSize);

        public T New()
        {
            if (!m_objectStack.TryPop(out var obj)) return new();
            obj.Reset();
            return obj;
        }

        public void Store(T? obj)
        {
            if (obj != null) m_objectStack.Push(obj);
        }

        /// <summary>Lets go what is there twice as often as it was thought to be.</summary>
        public void AutoResize()
        {
            if (m_objectStack.Count == 0 || m_objectStack.Count < 2 * initialBufferSize) return;
            for (int more = Math.Max(1, m_objectStack.Count - initialBufferSize); more > 0; more--) m_objectStack.Pop();
        }
    }
}

namespace brosk
{
    /// <summary>Carries something that its layout names.</summary>
    public abstract class BaseLoad<T> : Component where T : class
    {
        public T? m_loadObject;

        public T? GetLoadObject() => m_loadObject;
        public void SetLoadObject(T? value) => m_loadObject = value;
    }

    public sealed class SpriteLoad : BaseLoad<Sprite>;
}

/// <summary>More of <see cref="ObjectPools"/>.</summary>
public static class PoolTools
{
    extension(ObjectPools)
    {
        /// <summary>Lends a copy at a place below its new parent.</summary>
        public static Node GetObject(Node original, Vector3 position, Quaternion rotation, Node? parent = null)
        {
            var copy = ObjectPools.GetObject(original, parent);
            (copy.LocalPosition, copy.LocalRotation) = (position, rotation);
            return copy;
        }

        /// <summary>Makes so many of a template beforehand.</summary>
        public static void InitPreloadObj(Node prefab, int count)
        {
            Node[] copies = [.. Enumerable.Range(0, count).Select(_ => ObjectPools.GetObject(prefab, null))];
            foreach (var copy in copies) ObjectPools.Destroy(copy);
        }
    }
}
